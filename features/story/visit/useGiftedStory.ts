import { useEffect, useEffectEvent, useState } from "react";

import { useGiftStoriesHook } from "../../../data/hooksIndex";
import { DASHBOARD_REDUCER, useQuery } from "../../../data/store";
import { useToastHook } from "../../../theme/shell/useToastHook";

interface GiftLink {
  storyId?: string;
  /** Of the link that opened the story. */
  token?: string;
  onVerified: () => void;
}

/** A story that somebody has given to the reader opens in full, once its link is verified. That takes a login. */
export function useGiftedStory({ storyId, token, onVerified }: GiftLink) {
  const { isOffline, errorToast } = useToastHook();
  const { isLoggedIn, isAXLoggedIn } = useQuery(DASHBOARD_REDUCER, { requiredKey: ["isLoggedIn", "isAXLoggedIn"] });
  const gift = useGiftStoriesHook({ onVerifyGiftLinkSuccess: onVerified });
  const [isLoginDeclined, setIsLoginDeclined] = useState(false);

  const isKnown = isLoggedIn || isAXLoggedIn;
  const verify = useEffectEvent(() => {
    if (isOffline) errorToast("You're offline. Unable to verify the gift story link");
    else if (isKnown) gift.onVerifyStoryLink({ storyId, token });
  });
  useEffect(() => {
    if (token && storyId) verify();
  }, [token, storyId, isKnown, isOffline]);

  return {
    isValidGiftStory: gift.isValidGiftStory && gift.giftedStoryId === storyId,
    verifyLinkLoader: gift.verifyLinkLoader,
    isLoginAsked: Boolean(token && storyId) && !isOffline && !isKnown && !isLoginDeclined,
    closeLogin: () => setIsLoginDeclined(true),
  };
}
