import type { HindiTexts } from "./HindiTexts";

export const newsletters: HindiTexts<"newsletters"> = {
  subscribed: "न्यूज़लेटर सब्सक्राइब हो गया",
  unsubscribed: "अब यह न्यूज़लेटर आपको नहीं मिलेगा",
  updated: "न्यूज़लेटर की आपकी पसंद सेव हो गई",
  updating: "न्यूज़लेटर अपडेट हो रहा है",
  email: "ईमेल:",
};
