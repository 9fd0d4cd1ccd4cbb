import { useEffect } from "react";

import { reportProblem } from "../../../data/reportProblem";
import { deviceStorage } from "../../../data/storage/deviceStorage";

const KEY = "@active_read";

/** An app that is closed over a story opens it again at the next start. A story that was left is done with. */
export function useActiveRead(storyId?: string) {
  useEffect(() => {
    if (!storyId) return;
    deviceStorage.setItem(KEY, JSON.stringify({ storyId })).catch(reportProblem);
    return () => void deviceStorage.removeItem(KEY).catch(reportProblem);
  }, [storyId]);
}
