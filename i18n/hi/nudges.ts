import type { HindiTexts } from "./HindiTexts";

export const nudges: HindiTexts<"nudges"> = {
  skip: "अभी नहीं",
  subscribeHint: "सब्सक्राइब करने के लिए दबाएं।",
  openHint: "इससे जुड़ा पेज खोलता है।",

  updateTitle: "नया अपडेट उपलब्ध है",
  updateText: "ऐप का नया वर्जन आ गया है। बेहतर अनुभव के लिए इसे {{version}} पर अपडेट करें।",
  update: "अपडेट करें",
};
