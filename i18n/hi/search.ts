import type { HindiTexts } from "./HindiTexts";

export const search: HindiTexts<"search"> = {
  Author: "लेखक",
  Section: "श्रेणी",
  Duration: "अवधि",
  Apply: "लागू करें",
  Search: "सर्च",
  Filter: "फिल्टर",
  Clear: "फिल्टर हटाएं",
  Reset: "रीसेट करें",
  ClearRecent: "सभी हटाएं",
  RecentSearch: "हाल की खोज",
};
