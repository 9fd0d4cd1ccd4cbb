import type { HindiTexts } from "./HindiTexts";

export const saved: HindiTexts<"saved"> = {
  Saved: "सेव की हुई खबरें",
  RecentlyRead: "हाल में पढ़ी खबरें",
  Downloads: "डाउनलोड",
};
