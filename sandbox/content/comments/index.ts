import { countingDayComments } from "./countingDay";
import { englishConversations } from "./english";
import { hindiConversations } from "./hindi";
import type { Conversations } from "./sampleComment";

/** Sample comments by story id. */
export const conversations: Conversations = {
  ...englishConversations,
  ...hindiConversations,
  "counting-day": countingDayComments,
};
