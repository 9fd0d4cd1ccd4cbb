import type { HindiTexts } from "./HindiTexts";

export const saved: HindiTexts<"saved"> = {
  Saved: "सेव की हुई खबरें",
  RecentlyRead: "हाल में पढ़ी खबरें",
  Downloads: "डाउनलोड",
  tabHint: "{{title}} दिखाता है",
  failed: "आपकी खबरें अभी लोड नहीं हो पा रही हैं",
  nothingKept: "सेव की हुई और हाल में पढ़ी खबरें ऑफलाइन भी पढ़ी जा सकती हैं। अभी यहां कोई खबर नहीं है।",
  removingSaved: "सेव की हुई खबर हटाई जा रही है",
  removingRead: "हाल में पढ़ी खबर हटाई जा रही है",
  notSaved: "खबर सेव नहीं हो पाई। कृपया फिर कोशिश करें।",
  notRemoved: "खबर हटाई नहीं जा सकी। कृपया फिर कोशिश करें।",
};
