import { useEffect, useState } from "react";

import { checkCode, checkConfirmation, checkNewPassword, isNumeric } from "../../../components/form/checks";
import { useForm } from "../../../components/form/useForm";
import { ON_UNMOUNT, useDashboardHoc, type Failure } from "../../../data/store";

interface Options {
  /** Of the account whose password is forgotten. */
  email?: string | null;
  onChangePasswordSuccess?(answer: { message?: string; data: unknown }): void;
  onChangePasswordError?(failure: Pick<Failure, "message">): void;
}

/** A new password for a reader who proves with a code that the account is theirs. */
export function useChangePasswordHook({ email = null, onChangePasswordSuccess, onChangePasswordError }: Options = {}) {
  const { actions } = useDashboardHoc();
  const [submitLoader, setSubmitLoader] = useState(false);
  const { fields, values, commonError, refuse, submit } = useForm({
    fields: {
      otp: { missing: "Please enter your OTP", check: checkCode, accepts: isNumeric },
      password: { missing: "Please enter password", check: checkNewPassword, isPassword: true },
      confirmPassword: { missing: "Please enter confirm password", check: checkConfirmation, isPassword: true },
    },
    send,
  });

  useEffect(() => () => actions.RESET_PASSWORD_API_CANCEL(ON_UNMOUNT), [actions]);

  function send() {
    if (submitLoader) return;
    setSubmitLoader(true);
    actions.RESET_PASSWORD_API_CALL({
      request: { payload: { "new-password": values.confirmPassword, email, otp: values.otp } },
      callback: {
        successCallback: ({ message, data }) => onChangePasswordSuccess?.({ message, data: data.data }),
        errorCallback(failure) {
          const isRefused = failure.response?.status === 401;
          const message = isRefused ? "Invalid OTP or member not found" : failure.message;
          refuse({ message });
          onChangePasswordError?.({ message });
        },
        finalCallback: () => setSubmitLoader(false),
      },
    });
  }

  return { ...fields, commonError, submitLoader, onSubmit: submit };
}
