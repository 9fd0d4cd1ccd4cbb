import { useFailureToast } from "../../components/form/useFailureToast";
import { useToggleLoginModalHook } from "../../data/hooksIndex";
import { useReader } from "../../data/session/useReader";
import { useScreenContext } from "../../theme/shell/useScreenContext";
import { useNotificationsHook, type Follow } from "./useNotificationsHook";

const lists = { FollowByAuthor: "author", FollowBySections: "section", FollowByShows: "show" } as const;

/** What the screens of follow lists have in common. Everybody may look; who follows has to be known. */
export function useFollowScreen(route: keyof typeof lists) {
  const { isSignedIn } = useReader();
  const { onOpenLogin } = useToggleLoginModalHook();
  const tellFailure = useFailureToast();
  useScreenContext(route);
  const { onFollowOrUnFollow, ...given } = useNotificationsHook({
    type: lists[route],
    onFollowNotificationError: ({ message }) => tellFailure(message),
  });

  return {
    ...given,
    isSignedIn,
    onFollowOrUnFollow: (follow: Follow) =>
      isSignedIn ? onFollowOrUnFollow(follow) : onOpenLogin({ navigateTo: route }),
  };
}
