import { useNavigation } from "@react-navigation/native";
import { useEffect } from "react";

import { reportProblem } from "../../../data/reportProblem";
import { activeRead } from "../../../data/storage/activeRead";

/** An app that is closed over a story opens it again at the next start. A story that was left is done with. */
export function useActiveRead(storyId?: string) {
  const { isFocused } = useNavigation();
  useEffect(() => {
    if (!storyId || !isFocused()) return; // it has arrived beneath what the reader went on to
    activeRead.set(storyId).catch(reportProblem);
    return () => void activeRead.clear().catch(reportProblem);
  }, [storyId, isFocused]);
}
