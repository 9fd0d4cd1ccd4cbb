import { checkEmail } from "../../../components/form/checks";
import { useForm } from "../../../components/form/useForm";
import { request } from "../../../data/store/request";
import { useTranslation } from "../../../i18n/useTranslation";
import { followShow } from "./followShow";

interface FollowAndInviteOptions {
  showId: string;
  onFollowShowSuccess?(change: { isFollow: boolean }): void;
  onFollowShowError?(error: { message?: string; isFollow: boolean }): void;
  onInviteShowSuccess?(invitation: { email: string }): void;
  onInviteShowError?(error: { message?: string }): void;
}

/** Follows a show, and invites a friend to it by email. */
export function useShowFollowAndInviteHook({
  showId,
  onFollowShowSuccess,
  onFollowShowError,
  onInviteShowSuccess,
  onInviteShowError,
}: FollowAndInviteOptions) {
  const { t } = useTranslation();
  const { fields, reset, submit, isSubmitting } = useForm({
    fields: {
      name: { required: t("messages:8") },
      email: { required: t("messages:9"), check: checkEmail },
    },
    async onSubmit(payload) {
      const { success, failure } = await request("POST_PODCAST_SHOW_INVITE_API", { request: { payload } });
      if (success) onInviteShowSuccess?.({ email: payload.email });
      if (failure) onInviteShowError?.({ message: failure.message });
    },
  });

  return {
    async onFollowOrUnFollowShow(isFollow: boolean) {
      const result = await followShow(showId, isFollow);
      if (result?.isSuccessful) onFollowShowSuccess?.({ isFollow });
      else if (result) onFollowShowError?.({ message: result.message, isFollow });
    },
    name: fields.name,
    email: fields.email,
    onClearData: () => reset(),
    onInviteToShow: submit,
    inviteLoader: isSubmitting,
  };
}
