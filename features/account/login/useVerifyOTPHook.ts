import { useEffect, useState } from "react";

import { checkCode, isNumeric } from "../../../components/form/checks";
import { useForm } from "../../../components/form/useForm";
import { hasSession } from "../../../data/session/credentials";
import { keepMember } from "../../../data/session/profiles";
import { setSession } from "../../../data/session/session";
import { ON_UNMOUNT, useDashboardHoc, type Failure } from "../../../data/store";

interface Options {
  /** Where a new code goes. */
  email?: string | null;
  onVerifyOtpSuccess?(answer: { message?: string; data: unknown }): void;
  onVerifyOtpError?(failure: Pick<Failure, "message">): void;
  /** There is no session to verify the account in. */
  onLoggedOut?(): void;
  onSendOtpSuccess?(answer: { message?: string }): void;
  onSendOtpError?(failure: Pick<Failure, "message">): void;
}

/** The code from the e-mail, which verifies the account that has just logged in. */
export function useVerifyOTPHook({ email = null, ...callbacks }: Options = {}) {
  const { actions } = useDashboardHoc();
  const form = useForm({
    fields: { otp: { missing: "Please enter your OTP", check: checkCode, accepts: isNumeric } },
    send,
  });
  /** A code works once: a second press must not spend it again. */
  const [running, setRunning] = useState<"verify" | "send" | null>(null);
  const finalCallback = () => setRunning(null);

  useEffect(
    () => () => {
      actions.VERIFY_OTP_API_CANCEL(ON_UNMOUNT);
      actions.SEND_OTP_API_CANCEL(ON_UNMOUNT);
    },
    [actions],
  );

  async function send() {
    if (running) return;
    setRunning("verify");
    if (!(await hasSession())) {
      setRunning(null);
      return callbacks.onLoggedOut?.();
    }
    actions.VERIFY_OTP_API_CALL({
      request: { payload: { otp: form.values.otp, user: { "verification-status": "email" } } },
      callback: {
        successCallback({ message, data }) {
          keepMember(data.data);
          setSession({ isLoggedIn: true });
          callbacks.onVerifyOtpSuccess?.({ message, data: data.data });
        },
        errorCallback({ message }) {
          form.refuse({ fields: { otp: message } });
          callbacks.onVerifyOtpError?.({ message });
        },
        finalCallback,
      },
    });
  }

  function onResendOTP() {
    if (running) return;
    setRunning("send");
    form.fill();
    actions.SEND_OTP_API_CALL({
      request: { payload: { email } },
      callback: {
        successCallback: ({ message }) => callbacks.onSendOtpSuccess?.({ message }),
        errorCallback: ({ message }) => callbacks.onSendOtpError?.({ message }),
        finalCallback,
      },
    });
  }

  return {
    otp: { ...form.fields.otp, onVerifyOTP: form.submit, onResendOTP },
    verifyLoader: running === "verify",
    sendLoader: running === "send",
  };
}
