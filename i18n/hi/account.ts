import type { HindiTexts } from "./HindiTexts";

export const account: HindiTexts<"account"> = {
  deleteTitle: "खाता हटाएं",
  deleteText: "क्या आप वाकई अपना खाता हटाना चाहते हैं? इसे वापस नहीं लाया जा सकेगा। खाता हटने में 48 से 72 घंटे लगते हैं।",
  delete: "हटाएं",
  logoutTitle: "Kestoria से लॉग आउट करें?",
  logout: "लॉग आउट करें",
  logoutHint: "आपको इस फोन से लॉग आउट करता है",
  loggingOut: "लॉग आउट हो रहा है",
  loggingOutHint: "थोड़ा इंतजार करें",
  cancelHint: "लॉग आउट किए बिना बंद करता है",
  noFeed: "यह सुविधा सिर्फ Solvane सब्सक्राइबरों के लिए है। Solvane लें, या पॉडकास्ट हमारे प्लेयर में सुनें।",
  giftTitle: "यह खबर आपको गिफ्ट की गई है",
  giftText: "पूरी खबर पढ़ने के लिए उसी ईमेल से लॉग इन करें, जिस पर यह भेजी गई है",
  giftLogin: "लॉग इन करें",
};
