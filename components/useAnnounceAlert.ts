import { useEffect } from "react";

import { announce } from "../platform/accessibility/announce";
import { platformName } from "../platform/device/platformName";

/**
 * Announces `error` on iOS whenever it changes. It can be any text. On Android, set `accessibilityLiveRegion` on the
 * text instead.
 */
export function useAnnounceAlert({ error }: { error?: string | null }) {
  useEffect(() => {
    if (error && platformName === "ios") announce(error);
  }, [error]);
}
