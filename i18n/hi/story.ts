import type { HindiTexts } from "./HindiTexts";

export const story: HindiTexts<"story"> = {
  live: "लाइव",
  summary: "सारांश",
  listen: "अब आप यह लेख सुन भी सकते हैं",
  share: "शेयर करें",
  support: "स्वतंत्र मीडिया का साथ दें",
  tags: "टैग",
  playArticle: "लेख सुनें",
  pauseArticle: "लेख रोकें",
  backward: "10 सेकंड पीछे",
  forward: "10 सेकंड आगे",
  picture: "तस्वीर",
  pictureHint: "सिर्फ़ तस्वीर दिखाता है",
  recordingFailed: "रिकॉर्डिंग अभी नहीं चल पा रही है। फिर से कोशिश करने के लिए प्ले दबाएँ।",
  forSubscribers: "यह खबर सब्सक्राइबरों के लिए है",
  forSubscribersText: "हमारी रिपोर्टिंग का खर्च पाठक उठाते हैं। सब्सक्रिप्शन लेकर आप यह खबर पूरी पढ़ सकते हैं, और बाकी सब भी।",
  haveSubscription: "मेरा सब्सक्रिप्शन है: लॉगिन करें",
};
