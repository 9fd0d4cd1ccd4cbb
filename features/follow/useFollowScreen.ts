import { useFailureToast } from "../../components/form/useFailureToast";
import { useToggleLoginModalHook } from "../../data/hooksIndex";
import { useUserStatus } from "../../data/session/useUserStatus";
import { useNotificationsHook, type FollowChange } from "./useNotificationsHook";

const listTypesByRoute = { FollowByAuthor: "author", FollowBySections: "section", FollowByShows: "show" } as const;

/** Shared logic of the screens with follow lists. Guests can see them, but have to log in to follow. */
export function useFollowScreen(route: keyof typeof listTypesByRoute) {
  const { isSignedIn } = useUserStatus();
  const { onOpenLogin } = useToggleLoginModalHook();
  const failureToast = useFailureToast();
  const { onFollowOrUnFollow, ...notifications } = useNotificationsHook({
    type: listTypesByRoute[route],
    onFollowNotificationError: ({ message }) => failureToast(message),
  });

  return {
    ...notifications,
    isSignedIn,
    onFollowOrUnFollow: (change: FollowChange) =>
      isSignedIn ? onFollowOrUnFollow(change) : onOpenLogin({ navigateTo: route }),
  };
}
