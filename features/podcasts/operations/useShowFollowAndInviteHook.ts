import { checkEmail } from "../../../components/form/checks";
import { useForm } from "../../../components/form/useForm";
import { request } from "../../../data/store/request";
import { useTranslation } from "../../../i18n/useTranslation";
import { followOrUnfollowShow } from "./followOrUnfollowShow";

interface FollowAndInviteOptions {
  showId: string;
  /** Called after the user has followed the show (`isFollow` is true) or unfollowed it. */
  onFollowShowSuccess?(change: { isFollow: boolean }): void;
  /** Called if the show can't be followed (`isFollow` is true) or unfollowed. */
  onFollowShowError?(error: { message?: string; isFollow: boolean }): void;
  onInviteShowSuccess?(invitation: { email: string }): void;
  onInviteShowError?(error: { message?: string }): void;
}

/** Returns a function to follow a podcast show, and the form for inviting a friend to it by email. */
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
    /** Follows the show if `isFollow` is true, otherwise unfollows it. */
    async onFollowOrUnFollowShow(isFollow: boolean) {
      const result = await followOrUnfollowShow(showId, isFollow);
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
