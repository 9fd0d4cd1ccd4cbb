import { useEffect, useState } from "react";

import { ON_UNMOUNT, useDashboardHoc, type Failure } from "../../../data/store";
import { checkCode, checkConfirmation, checkNewPassword, isNumeric } from "./checks";
import { useField } from "./useField";

interface Options {
  /** Of the account whose password is forgotten. */
  email?: string | null;
  onChangePasswordSuccess?(answer: { message?: string; data: unknown }): void;
  onChangePasswordError?(failure: Pick<Failure, "message">): void;
}

/** A new password for a reader who proves with a code that the account is theirs. */
export function useChangePasswordHook({ email = null, onChangePasswordSuccess, onChangePasswordError }: Options = {}) {
  const { actions } = useDashboardHoc();
  const [commonError, setCommonError] = useState("");
  const [submitLoader, setSubmitLoader] = useState(false);
  const onEdit = () => setCommonError("");
  const otp = useField({ check: checkCode, accepts: isNumeric, onEdit });
  const password = useField({
    check: (text) => checkNewPassword(text, "Please enter password"),
    isPassword: true,
    onEdit,
  });
  const confirmation = useField({ check: (text) => checkConfirmation(text, password.text), isPassword: true, onEdit });

  useEffect(() => () => actions.RESET_PASSWORD_API_CANCEL(ON_UNMOUNT), [actions]);

  return {
    otp: otp.input,
    password: password.input,
    confirmPassword: confirmation.input,
    commonError,
    submitLoader,

    onSubmit() {
      if (submitLoader || [otp, password, confirmation].map((field) => field.validate()).includes(false)) return;
      setSubmitLoader(true);
      actions.RESET_PASSWORD_API_CALL({
        request: { payload: { "new-password": confirmation.text, email, otp: otp.text } },
        callback: {
          successCallback: ({ message, data }) => onChangePasswordSuccess?.({ message, data: data.data }),
          errorCallback(failure) {
            const isRefused = failure.response?.status === 401;
            const message = isRefused ? "Invalid OTP or member not found" : failure.message;
            setCommonError(message);
            onChangePasswordError?.({ message });
          },
          finalCallback: () => setSubmitLoader(false),
        },
      });
    },
  };
}
