import { useEffect, useState } from "react";

import { setSession } from "../../../data/session/session";
import { authStorage } from "../../../data/storage/authStorage";
import { ON_UNMOUNT, useDashboardHoc, type Failure } from "../../../data/store";
import { checkCode, isNumeric } from "./checks";
import { useField } from "./useField";

interface Options {
  /** Where a new code goes. */
  email?: string | null;
  onVerifyOtpSuccess?(answer: { message?: string; data: unknown }): void;
  onVerifyOtpError?(failure: Pick<Failure, "message">): void;
  onSendOtpSuccess?(answer: { message?: string }): void;
  onSendOtpError?(failure: Pick<Failure, "message">): void;
}

/** The code from the e-mail, which verifies the account that has just logged in. */
export function useVerifyOTPHook({ email = null, ...callbacks }: Options = {}) {
  const { actions } = useDashboardHoc();
  const code = useField({ check: checkCode, accepts: isNumeric });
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

  async function onVerifyOTP() {
    if (running || !code.validate()) return;
    setRunning("verify");
    if (!(await authStorage.getCookie())) {
      setRunning(null);
      return callbacks.onVerifyOtpError?.({ message: "" });
    }
    actions.VERIFY_OTP_API_CALL({
      request: { payload: { otp: code.text, user: { "verification-status": "email" } } },
      callback: {
        successCallback({ message, data }) {
          setSession({ isLoggedIn: true });
          callbacks.onVerifyOtpSuccess?.({ message, data: data.data });
        },
        errorCallback({ message }) {
          code.setError(message);
          callbacks.onVerifyOtpError?.({ message });
        },
        finalCallback,
      },
    });
  }

  function onResendOTP() {
    if (running) return;
    setRunning("send");
    code.clear();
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
    otp: { ...code.input, onVerifyOTP, onResendOTP },
    verifyLoader: running === "verify",
    sendLoader: running === "send",
  };
}
