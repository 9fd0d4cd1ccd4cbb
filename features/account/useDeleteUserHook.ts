import { useEffect, useRef } from "react";

import { ON_UNMOUNT, useDashboardHoc, useQuery, type Failure } from "../../data/store";
import { askEventAnalytics } from "../../platform/vendors/analytics";

interface Callbacks {
  onDeleteUserSuccess?(answer: { message: string; data: unknown }): void;
  onDeleteUserError?(failure: Pick<Failure, "message" | "errorData">): void;
  onDeleteUserRequestSuccess?(answer: { message: string; data: unknown }): void;
  onDeleteUserRequestError?(failure: Pick<Failure, "message" | "errorData">): void;
}

/** Deletes the reader's account at both services that hold it, at once or on request. The caller clears the device. */
export function useDeleteUserHook(callbacks: Callbacks = {}) {
  const { actions, reducerName } = useDashboardHoc();
  const { profile } = useQuery(reducerName, { requiredKey: ["profile"] });
  const member = useQuery(reducerName, { key: "DELETE_QT_USER_API", requiredKey: ["loader"] });
  const backend = useQuery(reducerName, { key: "DELETE_AX_USER_API", requiredKey: ["loader"] });
  const letter = useQuery(reducerName, { key: "SEND_DELETE_USER_EMAIL_API", requiredKey: ["loader"] });
  const progress = useRef({ isRunning: false, isMemberGone: false });

  useEffect(
    () => () => {
      actions.SEND_DELETE_USER_EMAIL_API_CANCEL(ON_UNMOUNT);
      actions.DELETE_QT_USER_API_CANCEL(ON_UNMOUNT);
      actions.DELETE_AX_USER_API_CANCEL(ON_UNMOUNT);
    },
    [actions],
  );

  const fail = ({ message, errorData }: Failure) => {
    progress.current.isRunning = false;
    callbacks.onDeleteUserError?.({ message, errorData });
  };

  const deleteBackendUser = () =>
    actions.DELETE_AX_USER_API_CALL({
      callback: {
        successCallback({ data }) {
          progress.current.isRunning = false;
          askEventAnalytics("logEvent", "user_deleted_account", {});
          callbacks.onDeleteUserSuccess?.({ message: "Your account deleted successfully", data: data.data });
        },
        errorCallback: fail,
      },
    });

  return {
    deleteUserLoader: member.loader || backend.loader || letter.loader,

    onDeleteUser() {
      // A second request would stop the first, and be refused for an account that is gone.
      if (progress.current.isRunning) return;
      progress.current.isRunning = true;
      actions.DELETE_QT_USER_API_CALL({
        callback: {
          successCallback() {
            progress.current.isMemberGone = true;
            deleteBackendUser();
          },
          // Once the member is gone this can only fail, and the other half is still to be done.
          errorCallback: (failure) => (progress.current.isMemberGone ? deleteBackendUser() : fail(failure)),
        },
      });
    },

    onDeleteUserSendEmail() {
      const { email } = profile;
      actions.SEND_DELETE_USER_EMAIL_API_CALL({
        callback: {
          successCallback({ data }) {
            askEventAnalytics("logEvent", "delete_account_request", { email });
            callbacks.onDeleteUserRequestSuccess?.({
              message:
                "We have initiated your account deletion request. It takes 48-72 hours for the account to be deleted. We will email you once it’s done.",
              data: data.data,
            });
          },
          errorCallback: ({ message, errorData }) => callbacks.onDeleteUserRequestError?.({ message, errorData }),
        },
      });
    },
  };
}
