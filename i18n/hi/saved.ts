import type { HindiTexts } from "./HindiTexts";

export const saved: HindiTexts<"saved"> = {
  Saved: "सेव की गईं",
  RecentlyRead: "हाल में पढ़ी गईं",
  Downloads: "डाउनलोड",
};
