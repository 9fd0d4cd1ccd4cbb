import { useSyncExternalStore } from "react";

import type { Progress } from "../../platform/sound/audioEngine";
import { player, getCurrentProgress } from "./player";

/** One number of how far the current episode has come. Who asks for it is drawn again only when it changes. */
export const useProgress = (read: (progress: Progress) => number) =>
  useSyncExternalStore(player.subscribe, () => read(getCurrentProgress()));
