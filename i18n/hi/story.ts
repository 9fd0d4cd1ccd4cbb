import type { HindiTexts } from "./HindiTexts";

export const story: HindiTexts<"story"> = {
  live: "लाइव",
  summary: "सारांश",
  listen: "अब आप यह लेख सुन भी सकते हैं",
  share: "शेयर करें",
  support: "स्वतंत्र मीडिया का साथ दें",
  tags: "टैग",
  playArticle: "लेख सुनें",
  pauseArticle: "ऑडियो रोकें",
  backward: "10 सेकंड पीछे",
  forward: "10 सेकंड आगे",
  position: "रिकॉर्डिंग में जगह",
  preview: "देखें",
  previewFile: "दस्तावेज़ देखें",
  picture: "तस्वीर",
  pictureHint: "सिर्फ तस्वीर दिखाता है",
  collapseHint: "खबर पर वापस",
  recordingFailed: "रिकॉर्डिंग अभी नहीं चल पा रही है। फिर से कोशिश करने के लिए प्ले दबाएं।",
};
