import { useEffect } from "react";

import { announce } from "../platform/accessibility/announce";
import { platformName } from "../platform/device/platformName";

/** Says each new text on iPhones. Android reads live regions by itself: mark the text as one. */
export function useAnnounceAlert({ error }: { error?: string | null }) {
  useEffect(() => {
    if (error && platformName === "ios") announce(error);
  }, [error]);
}
