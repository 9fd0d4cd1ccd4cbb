import { useEffect, useState } from "react";

import { checkEmail, checkNewPassword, checkPassword } from "../../../components/form/checks";
import { useForm } from "../../../components/form/useForm";
import type { MemberAnswer, MemberProfile } from "../../../data/records/reader";
import { isVerified, keepMember, memberOf } from "../../../data/session/profiles";
import { beginSession } from "../../../data/session/session";
import { ON_UNMOUNT, useDashboardHoc, type Failure, type Success } from "../../../data/store";
import { request, type Ended } from "../../../data/store/request";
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
  const [isSocial, setIsSocial] = useState(false);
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
    const error = lookUp(wrongAddress, response?.status);
    form.refuse(error ? { fields: { email: error } } : { message });
    const isTaken = response?.status === 409;
    callbacks.onSendOtpError?.({ message: isTaken ? `${email} ${error}` : (error ?? message) });
  }

  async function sendOtp(emailToVerify: string | null = null) {
    const payload = { email: emailToVerify ?? email };
    const { success, failure } = await request("SEND_OTP_API", { request: { payload } });
    if (success) callbacks.onSendOtpSuccess?.({ message: success.message, emailToVerify });
    if (failure) refuse(failure);
  }

  /** An account that isn't verified yet gets a code instead. */
  async function welcome({ message, data: { data } }: Success<MemberAnswer>, known?: (reader: KnownReader) => void) {
    keepMember(data);
    const userInfo = memberOf(data);
    if (userInfo && isVerified(userInfo)) known?.({ message, data, userInfo });
    else if (userInfo?.email) await sendOtp(userInfo.email);
    else refuse(noAnswer);
  }

  function begins({ success, failure }: Ended) {
    const isBegun = success !== undefined && beginSession(success.response);
    if (failure) refuse(failure);
    else if (success && !isBegun) refuse(noAnswer);
    return isBegun;
  }

  async function logIn() {
    const payload = { email, password, username: email };
    if (!begins(await request("LOGIN_API", { request: { payload, httpConfig: { beginsSession: true } } }))) return;
    const { success, failure } = await request("GET_USER_PROFILE_API");
    if (success) await welcome(success, callbacks.onSendOtpSuccess);
    if (failure) refuse({ message: failure.message });
  }

  async function register() {
    const account = { email, password, username: email };
    const asked = JSON.stringify(account);
    // Who comes back to the form has an account already: its code was not sent, or not entered.
    if (registered !== asked) {
      const payload = { name, "dont-login": false, ...account };
      if (!begins(await request("REGISTER_API", { request: { payload, httpConfig: { beginsSession: true } } }))) return;
      setRegistered(asked);
    }
    await sendOtp();
  }

  async function logInWith({ token, provider, fullName }: SocialLogin) {
    const { givenName, familyName } = fullName ?? {};
    const isNamed = provider === "apple" && (givenName || familyName);
    const user = { "first-name": givenName || null, "last-name": familyName || null };
    const payload = { "set-session": true, token, ...(isNamed && { user }) };
    const { success, failure } = await request("SOCIAL_AUTH_LOGIN_API", {
      request: { params: { provider }, payload, httpConfig: { beginsSession: true } },
    });
    if (failure) callbacks.onSocialLoginError?.({ message: failure.message });
    if (!success) return;
    if (beginSession(success.response)) await welcome(success, callbacks.onSocialLoginSuccess);
    else refuse(noAnswer);
  }

  function send() {
    if (isSocial) return;
    if (authType === "Login") return setAuthType("EmailLogin");
    callbacks.onDismissKeyBoard?.();
    if (authType === "EmailLogin") return logIn();
    return authType === "Signup" ? register() : sendOtp();
  }

  return {
    ...form.fields,
    password: { ...form.fields.password, showPassword, onToggleShow: () => setShowPassword(!showPassword) },
    authType,
    commonError: form.commonError,
    submitLoader: form.isSubmitting || isSocial,
    socialLoginLoader: isSocial,
    onSubmit: form.submit,

    /** What was only asked for is taken back; what was accepted runs to its end. */
    onSetAuthType(next: AuthType) {
      actions.LOGIN_API_CANCEL();
      actions.REGISTER_API_CANCEL();
      if (authType === "ForgotPassword") actions.SEND_OTP_API_CANCEL();
      form.fill({ name: "", password: "", email: next === "ForgotPassword" ? email : "" });
      setAuthType(next);
    },

    onSocialLogin(login: SocialLogin) {
      setIsSocial(true);
      void logInWith(login).finally(() => setIsSocial(false));
    },
  };
}
