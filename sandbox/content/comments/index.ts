import { countingDay } from "./countingDay";
import { english } from "./english";
import { hindi } from "./hindi";
import type { Conversations } from "./sampleComment";

/** Sample comments by story id. */
export const conversations: Conversations = { ...english, ...hindi, "counting-day": countingDay };
