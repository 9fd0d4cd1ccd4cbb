import type { HindiTexts } from "./HindiTexts";

export const saved: HindiTexts<"saved"> = {
  Saved: "सेव की हुई खबरें",
  RecentlyRead: "हाल में पढ़ी खबरें",
  Downloads: "डाउनलोड",
  tabHint: "{{title}} दिखाता है",
  failed: "आपकी खबरें अभी लोड नहीं हो पा रही हैं",
  nothingKept: "आप जो खबरें सेव करते और पढ़ते हैं, वे ऐसे ही समय के लिए इस फोन में रखी जाती हैं। अभी यहां कुछ नहीं है।",
  removingSaved: "खबर सेव की हुई खबरों से हटाई जा रही है",
  removingRead: "खबर हाल में पढ़ी खबरों से हटाई जा रही है",
  notSaved: "खबर सेव नहीं हो पाई। कृपया फिर कोशिश करें।",
  notRemoved: "खबर हटाई नहीं जा सकी। कृपया फिर कोशिश करें।",
};
