import type { HindiTexts } from "./HindiTexts";

export const embeds: HindiTexts<"embeds"> = {
  embed: "दूसरी साइट की सामग्री",
  video: "वीडियो",
  playVideo: "वीडियो चलाएं",
  sound: "ऑडियो",
  closeMini: "छोटा प्लेयर बंद करें",
  expandMini: "प्लेयर बड़ा करें",
  failed: "पेज का यह हिस्सा अभी लोड नहीं हो पा रहा है।",
  offline: "इंटरनेट वापस आते ही पेज का यह हिस्सा लोड हो जाएगा।",
  again: "फिर से कोशिश करें",
  fullScreenNote: "वीडियो के सारे बटन स्क्रीन रीडर से चलाने के लिए फुल स्क्रीन चालू करें",
};
