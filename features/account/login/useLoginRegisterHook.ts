import { useEffect, useState } from "react";

import { checkEmail, checkNewPassword, checkPassword } from "../../../components/form/checks";
import { useForm } from "../../../components/form/useForm";
import type { MemberAnswer, MemberProfile } from "../../../data/records/reader";
import { isVerified, keepMember, memberOf } from "../../../data/session/profiles";
import { beginSession } from "../../../data/session/session";
import { ON_UNMOUNT, useDashboardHoc, type Failure, type Success } from "../../../data/store";
import { lookUp } from "../../../data/utilities/lookUp";

/** What the form asks for in each of its modes. */
export const askedIn = {
  Login: ["email"],
  EmailLogin: ["email", "password"],
  Signup: ["name", "email", "password"],
  ForgotPassword: ["email"],
} as const;
export type AuthType = keyof typeof askedIn;
const isAuthType = (type: string): type is AuthType => Object.hasOwn(askedIn, type);

/** The member service knows a reader whose account is verified. */
interface KnownReader {
  message?: string;
  data: MemberAnswer;
  userInfo: MemberProfile;
}

/** A code is on its way, to the form's address or to that of an account found unverified. */
interface SentCode {
  message?: string;
  emailToVerify: string | null;
}

interface Callbacks {
  onSendOtpSuccess?(result: SentCode | KnownReader): void;
  onSendOtpError?(failure: Pick<Failure, "message">): void;
  onSocialLoginSuccess?(result: KnownReader): void;
  onSocialLoginError?(failure: Pick<Failure, "message">): void;
  /** The texts will do, and a request follows. */
  onDismissKeyBoard?(): void;
}

interface SocialLogin {
  token: string;
  provider: "google" | "facebook" | "apple";
  fullName?: { givenName?: string | null; familyName?: string | null } | null;
}

const wrongAddress = { 404: "User not found", 409: "Email already exists" };
const noAnswer = { message: "" };

/** The texts of the login form, and the requests that make a reader of them. */
export function useLoginRegisterHook({ type = null, ...callbacks }: Callbacks & { type?: string | null } = {}) {
  const { actions } = useDashboardHoc();
  const [authType, setAuthType] = useState<AuthType>("Login");
  const [showPassword, setShowPassword] = useState(false);
  /** What was only asked for can still be taken back; what was accepted runs to its end. */
  const [progress, setProgress] = useState<"asked" | "accepted" | "social" | null>(null);
  const [registered, setRegistered] = useState("");

  const form = useForm({
    fields: {
      name: { missing: "Please enter your name" },
      email: { missing: "Please enter your email", check: checkEmail },
      password: {
        missing: "Please enter your password",
        check: authType === "Signup" ? checkNewPassword : checkPassword,
        isPassword: true,
      },
    },
    asks: askedIn[authType],
    send,
  });
  const { name, email, password } = form.values;

  const [opened, setOpened] = useState<string | null>(null);
  if (type !== opened) {
    setOpened(type);
    if (type && isAuthType(type)) {
      setAuthType(type);
      form.fill();
      setShowPassword(false);
    }
  }

  useEffect(
    () => () => {
      actions.LOGIN_API_CANCEL(ON_UNMOUNT);
      actions.REGISTER_API_CANCEL(ON_UNMOUNT);
      actions.SOCIAL_AUTH_LOGIN_API_CANCEL(ON_UNMOUNT);
    },
    [actions],
  );

  function refuse({ message, response }: Pick<Failure, "message" | "response">) {
    setProgress(null);
    const error = lookUp(wrongAddress, response?.status);
    form.refuse(error ? { fields: { email: error } } : { message });
    const isTaken = response?.status === 409;
    callbacks.onSendOtpError?.({ message: isTaken ? `${email} ${error}` : (error ?? message) });
  }

  const sendOtp = (emailToVerify: string | null = null) =>
    actions.SEND_OTP_API_CALL({
      request: { payload: { email: emailToVerify ?? email } },
      callback: {
        successCallback({ message }) {
          setProgress(null);
          callbacks.onSendOtpSuccess?.({ message, emailToVerify });
        },
        errorCallback: refuse,
      },
    });

  /** An account that isn't verified yet gets a code instead. */
  function welcome({ message, data: { data } }: Success<MemberAnswer>, known?: (reader: KnownReader) => void) {
    keepMember(data);
    const userInfo = memberOf(data);
    if (userInfo && isVerified(userInfo)) {
      setProgress(null);
      known?.({ message, data, userInfo });
    } else if (userInfo?.email) sendOtp(userInfo.email);
    else refuse(noAnswer);
  }

  const checkAccount = () =>
    actions.GET_USER_PROFILE_API_CALL({
      callback: {
        successCallback: (answer) => welcome(answer, callbacks.onSendOtpSuccess),
        errorCallback: ({ message }) => refuse({ message }),
      },
    });

  /** The requests that end in a session, and what follows once one has begun. */
  const begins = (payload: object, next: () => void) => ({
    request: { payload, httpConfig: { beginsSession: true as const } },
    callback: {
      successCallback({ response }: Success) {
        if (!beginSession(response)) return refuse(noAnswer);
        setProgress("accepted");
        next();
      },
      errorCallback: refuse,
    },
  });

  function register() {
    const account = { email, password, username: email };
    const isRegistered = registered === JSON.stringify(account);
    if (isRegistered) return sendOtp(); // its code was not sent, or not entered
    const next = () => {
      setRegistered(JSON.stringify(account));
      sendOtp();
    };
    actions.REGISTER_API_CALL(begins({ name, "dont-login": false, ...account }, next));
  }

  const logIn = () => actions.LOGIN_API_CALL(begins({ email, password, username: email }, checkAccount));

  function send() {
    if (progress) return;
    if (authType === "Login") return setAuthType("EmailLogin");
    callbacks.onDismissKeyBoard?.();
    setProgress("asked");
    if (authType === "EmailLogin") logIn();
    else if (authType === "Signup") register();
    else sendOtp();
  }

  return {
    ...form.fields,
    password: { ...form.fields.password, showPassword, onToggleShow: () => setShowPassword(!showPassword) },
    authType,
    commonError: form.commonError,
    submitLoader: progress !== null,
    socialLoginLoader: progress === "social",
    onSubmit: form.submit,

    onSetAuthType(next: AuthType) {
      if (progress === "asked") {
        actions.LOGIN_API_CANCEL();
        actions.REGISTER_API_CANCEL();
        actions.SEND_OTP_API_CANCEL();
        setProgress(null);
      }
      form.fill({ name: "", password: "", email: next === "ForgotPassword" ? email : "" });
      setAuthType(next);
    },

    onSocialLogin({ token, provider, fullName }: SocialLogin) {
      const { givenName, familyName } = fullName ?? {};
      const isNamed = provider === "apple" && (givenName || familyName);
      const user = { "first-name": givenName || null, "last-name": familyName || null };
      setProgress("social");
      actions.SOCIAL_AUTH_LOGIN_API_CALL({
        request: {
          params: { provider },
          payload: { "set-session": true, token, ...(isNamed && { user }) },
          httpConfig: { beginsSession: true },
        },
        callback: {
          successCallback(answer) {
            if (!beginSession(answer.response)) return refuse(noAnswer);
            welcome(answer, callbacks.onSocialLoginSuccess);
          },
          errorCallback({ message }) {
            setProgress(null);
            callbacks.onSocialLoginError?.({ message });
          },
        },
      });
    },
  };
}
