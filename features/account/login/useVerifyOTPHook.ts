import { useEffect, useState } from "react";

import { checkOtp, isNumeric } from "../../../components/form/checks";
import { useForm } from "../../../components/form/useForm";
import { hasSession } from "../../../data/session/credentials";
import { setMember } from "../../../data/session/profiles";
import { setSession } from "../../../data/session/session";
import { ON_UNMOUNT, useDashboardHoc, type Failure } from "../../../data/store";
import { request } from "../../../data/store/request";

interface Options {
  /** Email address that new codes are sent to. */
  email?: string | null;
  onVerifyOtpSuccess?(result: { message?: string; data: unknown }): void;
  onVerifyOtpError?(failure: Pick<Failure, "message">): void;
  /** Called if the session has ended. The user then has to log in again. */
  onLoginRequired?(): void;
  onSendOtpSuccess?(result: { message?: string }): void;
  onSendOtpError?(failure: Pick<Failure, "message">): void;
}

/** Verifies the account with the code from an email, and sends new codes. */
export function useVerifyOTPHook({ email = null, ...callbacks }: Options = {}) {
  const { actions } = useDashboardHoc();
  const [sendLoader, setSendLoader] = useState(false);
  const form = useForm({
    fields: { otp: { required: "Please enter your OTP", check: checkOtp, accepts: isNumeric } },
    async onSubmit({ otp }) {
      if (sendLoader) return;
      if (!(await hasSession())) return callbacks.onLoginRequired?.();
      const { success, failure } = await request("VERIFY_OTP_API", {
        request: { payload: { otp, user: { "verification-status": "email" } } },
      });
      if (success) {
        setMember(success.data.data);
        setSession({ isLoggedIn: true });
        callbacks.onVerifyOtpSuccess?.({ message: success.message, data: success.data.data });
      }
      if (!failure) return;
      callbacks.onVerifyOtpError?.({ message: failure.message });
      return { fields: { otp: failure.message } };
    },
  });

  useEffect(
    () => () => {
      actions.VERIFY_OTP_API_CANCEL(ON_UNMOUNT);
      actions.SEND_OTP_API_CANCEL(ON_UNMOUNT);
    },
    [actions],
  );

  async function onResendOTP() {
    if (sendLoader || form.isSubmitting) return;
    setSendLoader(true);
    form.reset();
    const { success, failure } = await request("SEND_OTP_API", { request: { payload: { email } } });
    setSendLoader(false);
    if (success) callbacks.onSendOtpSuccess?.({ message: success.message });
    if (failure) callbacks.onSendOtpError?.({ message: failure.message });
  }

  return {
    otp: { ...form.fields.otp, onVerifyOTP: form.submit, onResendOTP: () => void onResendOTP() },
    verifyLoader: form.isSubmitting,
    sendLoader,
  };
}
