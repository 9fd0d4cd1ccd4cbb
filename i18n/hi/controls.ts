import type { HindiTexts } from "./HindiTexts";

export const controls: HindiTexts<"controls"> = {
  page: "पेज",
  pageOf: "{{count}} में से {{page}}",
  swipe: "⬅️ स्वाइप करें ➡️",
  previous: "पीछे",
  next: "आगे",
  previousSlide: "पिछली स्लाइड",
  previousSlideHint: "पिछली स्लाइड दिखाने के लिए दबाएं",
  nextSlide: "अगली स्लाइड",
  nextSlideHint: "अगली स्लाइड दिखाने के लिए दबाएं",
  choosePicture: "तस्वीर चुनें",
  camera: "कैमरा",
  gallery: "गैलरी",
  remove: "हटाएं",
  pictureTooLarge: "फाइल {{limit}}MB से छोटी होनी चाहिए",
  cameraRefused: "Kestoria को कैमरे की अनुमति नहीं है। फोन की सेटिंग्स में जाकर अनुमति दें।",
};
