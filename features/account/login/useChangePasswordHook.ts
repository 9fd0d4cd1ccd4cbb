import { useEffect } from "react";

import { checkOtp, checkPasswordConfirmation, checkNewPassword, isNumeric } from "../../../components/form/checks";
import { useForm } from "../../../components/form/useForm";
import { ON_UNMOUNT, useDashboardHoc, type Failure } from "../../../data/store";
import { request } from "../../../data/store/request";

interface Options {
  email?: string | null;
  onChangePasswordSuccess?(result: { message?: string; data: unknown }): void;
  onChangePasswordError?(failure: Pick<Failure, "message">): void;
}

/** Manages the form for a new password, which requires a code from an email. */
export function useChangePasswordHook({ email = null, onChangePasswordSuccess, onChangePasswordError }: Options = {}) {
  const { actions } = useDashboardHoc();
  const { fields, commonError, isSubmitting, submit } = useForm({
    fields: {
      otp: { required: "Please enter your OTP", check: checkOtp, accepts: isNumeric },
      password: { required: "Please enter password", check: checkNewPassword, isPassword: true },
      confirmPassword: {
        required: "Please enter confirm password",
        check: checkPasswordConfirmation,
        isPassword: true,
      },
    },
    async onSubmit({ otp, confirmPassword }) {
      const { success, failure } = await request("RESET_PASSWORD_API", {
        request: { payload: { "new-password": confirmPassword, email, otp } },
      });
      if (success) onChangePasswordSuccess?.({ message: success.message, data: success.data.data });
      if (!failure) return;
      const message = failure.response?.status === 401 ? "Invalid OTP or member not found" : failure.message;
      onChangePasswordError?.({ message });
      return { message };
    },
  });

  useEffect(() => () => actions.RESET_PASSWORD_API_CANCEL(ON_UNMOUNT), [actions]);

  return { ...fields, commonError, submitLoader: isSubmitting, onSubmit: submit };
}
