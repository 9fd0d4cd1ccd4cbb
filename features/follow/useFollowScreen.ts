import { useFailureToast } from "../../components/form/useFailureToast";
import { useToggleLoginModalHook } from "../../data/hooksIndex";
import { useUserStatus } from "../../data/session/useUserStatus";
import { useInAppCampaigns } from "../../theme/shell/useInAppCampaigns";
import { useNotificationsHook, type FollowChange } from "./useNotificationsHook";

const lists = { FollowByAuthor: "author", FollowBySections: "section", FollowByShows: "show" } as const;

/** What the screens of follow lists have in common. Everybody may look; who follows has to be known. */
export function useFollowScreen(route: keyof typeof lists) {
  const { isSignedIn } = useUserStatus();
  const { onOpenLogin } = useToggleLoginModalHook();
  const failureToast = useFailureToast();
  useInAppCampaigns(route);
  const { onFollowOrUnFollow, ...notifications } = useNotificationsHook({
    type: lists[route],
    onFollowNotificationError: ({ message }) => failureToast(message),
  });

  return {
    ...notifications,
    isSignedIn,
    onFollowOrUnFollow: (follow: FollowChange) =>
      isSignedIn ? onFollowOrUnFollow(follow) : onOpenLogin({ navigateTo: route }),
  };
}
