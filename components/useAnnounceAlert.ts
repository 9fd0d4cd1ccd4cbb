import { useEffect } from "react";

import { announce } from "../platform/accessibility/announce";
import { platformName } from "../platform/device/platformName";

/**
 * Announces each new `error`, or any other text, on iOS. On Android, set `accessibilityLiveRegion` on the text instead.
 */
export function useAnnounceAlert({ error }: { error?: string | null }) {
  useEffect(() => {
    if (error && platformName === "ios") announce(error);
  }, [error]);
}
