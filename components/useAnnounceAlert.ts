import { useEffect } from "react";

import { announce } from "../platform/accessibility/announce";
import { platformName } from "../platform/device/platformName";

/** Makes VoiceOver announce an error whenever it changes. For TalkBack, set `accessibilityLiveRegion` on the text. */
export function useAnnounceAlert({ error }: { error?: string | null }) {
  useEffect(() => {
    if (error && platformName === "ios") announce(error);
  }, [error]);
}
