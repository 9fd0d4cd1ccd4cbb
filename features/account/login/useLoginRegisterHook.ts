import { useEffect, useState } from "react";

import { checkEmail, checkNewPassword, checkPassword } from "../../../components/form/checks";
import { useForm } from "../../../components/form/useForm";
import type { MemberResponse, MemberProfile } from "../../../data/records/user";
import { isVerified, setMember, getMember } from "../../../data/session/profiles";
import { startNewSession } from "../../../data/session/session";
import { ON_UNMOUNT, useDashboardHoc, type Failure, type Success } from "../../../data/store";
import { request, type RequestResult } from "../../../data/store/request";
import { lookUp } from "../../../data/utilities/lookUp";

/** Fields of the login form in each of its modes. "Login" is the first step, which only asks for the email. */
export const fieldsByAuthFormMode = {
  Login: ["email"],
  EmailLogin: ["email", "password"],
  Signup: ["name", "email", "password"],
  ForgotPassword: ["email"],
} as const;
/** Mode of the form: log in, sign up or reset the password. */
export type AuthFormMode = keyof typeof fieldsByAuthFormMode;
const isAuthFormMode = (type: string): type is AuthFormMode => Object.hasOwn(fieldsByAuthFormMode, type);

/** Result of a login to a verified account, which requires no verification code (OTP). */
interface LoginResult {
  message?: string;
  /** Response of the member service, which contains the profile. */
  data: MemberResponse;
  userInfo: MemberProfile;
}

/** Result of sending a verification code (OTP) by email. */
interface SentOtp {
  message?: string;
  /**
   * Email address of the account, if the user has logged in to an account that isn't verified yet. Otherwise null: the
   * code was then sent to the address in the form.
   */
  emailToVerify: string | null;
}

interface Callbacks {
  /** Called after the OTP was sent. Some email logins need no OTP: then called with a `LoginResult`. */
  onSendOtpSuccess?(result: SentOtp | LoginResult): void;
  onSendOtpError?(failure: Pick<Failure, "message">): void;
  onSocialLoginSuccess?(result: LoginResult): void;
  onSocialLoginError?(failure: Pick<Failure, "message">): void;
  /** Called before the form is sent. */
  onDismissKeyBoard?(): void;
}

interface LoginFormOptions extends Callbacks {
  /** Mode in which the form opens, e.g. "Signup". */
  type?: string | null;
}

interface SocialLogin {
  token: string;
  provider: "google" | "facebook" | "apple";
  fullName?: { givenName?: string | null; familyName?: string | null } | null;
}

const emailErrorsByStatus = { 404: "User not found", 409: "Email already exists" };
const failureWithoutMessage = { message: "" };

/** Manages the login form in all its modes, and sends its requests. */
export function useLoginRegisterHook({ type = null, ...callbacks }: LoginFormOptions = {}) {
  const { actions } = useDashboardHoc();
  const [authType, setAuthType] = useState<AuthFormMode>("Login");
  const [showPassword, setShowPassword] = useState(false);
  const [isSocialLoginPending, setIsSocialLoginPending] = useState(false);
  const [registeredAccountJson, setRegisteredAccountJson] = useState("");

  const form = useForm({
    fields: {
      name: { required: "Please enter your name" },
      email: { required: "Please enter your email", check: checkEmail },
      password: {
        required: "Please enter your password",
        check: authType === "Signup" ? checkNewPassword : checkPassword,
        isPassword: true,
      },
    },
    visibleFields: fieldsByAuthFormMode[authType],
    onSubmit: handleSubmit,
  });
  const { name, email, password } = form.values;

  // Set the mode of the form to `type`. This value comes from the route's params, which can change while the screen is
  // open.
  const [previousType, setPreviousType] = useState<string | null>(null);
  if (type !== previousType) {
    setPreviousType(type);
    if (type && isAuthFormMode(type)) {
      setAuthType(type);
      form.reset();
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

  function showFailure({ message, response }: Pick<Failure, "message" | "response">) {
    const error = lookUp(emailErrorsByStatus, response?.status);
    form.setErrors(error ? { fields: { email: error } } : { message });
    const isEmailTaken = response?.status === 409;
    callbacks.onSendOtpError?.({ message: isEmailTaken ? `${email} ${error}` : (error ?? message) });
  }

  async function sendOtp(emailToVerify: string | null = null) {
    const payload = { email: emailToVerify ?? email };
    const { success, failure } = await request("SEND_OTP_API", { request: { payload } });
    if (success) callbacks.onSendOtpSuccess?.({ message: success.message, emailToVerify });
    if (failure) showFailure(failure);
  }

  /** Calls `onVerified` for a verified account. Otherwise, sends a code to its email address. */
  async function sendOtpIfUnverified(
    { message, data: { data } }: Success<MemberResponse>,
    onVerified?: (result: LoginResult) => void,
  ) {
    setMember(data);
    const userInfo = getMember(data);
    if (userInfo && isVerified(userInfo)) onVerified?.({ message, data, userInfo });
    else if (userInfo?.email) await sendOtp(userInfo.email);
    else showFailure(failureWithoutMessage);
  }

  function tryStartSession({ success, failure }: RequestResult) {
    const hasStarted = success !== undefined && startNewSession(success.response);
    if (failure) showFailure(failure);
    else if (success && !hasStarted) showFailure(failureWithoutMessage);
    return hasStarted;
  }

  async function logIn() {
    const payload = { email, password, username: email };
    if (!tryStartSession(await request("LOGIN_API", { request: { payload, httpConfig: { isLogin: true } } }))) return;
    const { success, failure } = await request("GET_USER_PROFILE_API");
    if (success) await sendOtpIfUnverified(success, callbacks.onSendOtpSuccess);
    if (failure) showFailure({ message: failure.message });
  }

  async function register() {
    const account = { email, password, username: email };
    const accountJson = JSON.stringify(account);
    // The account already exists if the user returned to the form before verifying the code. In that case, only send
    // another code.
    if (registeredAccountJson !== accountJson) {
      const payload = { name, "dont-login": false, ...account };
      if (!tryStartSession(await request("REGISTER_API", { request: { payload, httpConfig: { isLogin: true } } })))
        return;
      setRegisteredAccountJson(accountJson);
    }
    await sendOtp();
  }

  async function logInWithProvider({ token, provider, fullName }: SocialLogin) {
    const { givenName, familyName } = fullName ?? {};
    const hasName = provider === "apple" && (givenName || familyName);
    const user = { "first-name": givenName || null, "last-name": familyName || null };
    const { success, failure } = await request("SOCIAL_AUTH_LOGIN_API", {
      request: {
        params: { provider },
        payload: { "set-session": true, token, user: hasName ? user : undefined },
        httpConfig: { isLogin: true },
      },
    });
    if (failure) callbacks.onSocialLoginError?.({ message: failure.message });
    if (!success) return;
    if (startNewSession(success.response)) await sendOtpIfUnverified(success, callbacks.onSocialLoginSuccess);
    else showFailure(failureWithoutMessage);
  }

  function handleSubmit() {
    if (isSocialLoginPending) return;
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
    submitLoader: form.isSubmitting || isSocialLoginPending,
    socialLoginLoader: isSocialLoginPending,
    onSubmit: form.submit,

    /**
     * Switches to another mode, and cancels the pending login, sign-up or OTP request. A login that the service has
     * already accepted still completes.
     */
    onSetAuthType(nextMode: AuthFormMode) {
      actions.LOGIN_API_CANCEL();
      actions.REGISTER_API_CANCEL();
      if (authType === "ForgotPassword") actions.SEND_OTP_API_CANCEL();
      form.reset({ name: "", password: "", email: nextMode === "ForgotPassword" ? email : "" });
      setAuthType(nextMode);
    },

    onSocialLogin(login: SocialLogin) {
      setIsSocialLoginPending(true);
      void logInWithProvider(login).finally(() => setIsSocialLoginPending(false));
    },
  };
}
