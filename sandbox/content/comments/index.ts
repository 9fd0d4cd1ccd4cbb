import { countingDay } from "./countingDay";
import { english } from "./english";
import { hindi } from "./hindi";
import type { Conversations } from "./written";

/** What has been said under the stories of both editions. Most have nothing yet. */
export const conversations: Conversations = { ...english, ...hindi, "counting-day": countingDay };
