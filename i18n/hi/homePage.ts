import type { HindiTexts } from "./HindiTexts";

/** Prompts to log in, subscribe or renew. Other texts of the home screen are in `frontPage`. */
export const homePage: HindiTexts<"homePage"> = {
  KestoValdra: "Kesto Valdra",
  expHeader: "आपका सब्सक्रिप्शन खत्म हो गया है",
  expDes: "विज्ञापन-मुक्त, स्वतंत्र पत्रकारिता का साथ दें",
  expBtn: "अभी सब्सक्राइब करें",
  expHeaderNotLoggedIn: "नमस्ते! ऐप इस्तेमाल करने के लिए लॉग इन करें",
  expNotLoggedIn: "पॉडकास्ट प्लेयर से लेकर बुकमार्क तक, ऐप का पूरा फायदा लॉग इन करने पर ही मिलता है",
  expNotLoggedInBtn: "लॉग इन करें",
  expHeaderLoggedbutNotSub: "वेलमोरन",
  expLoggedbutNotSub:
    "हम विज्ञापनदाताओं के लिए नहीं, आपके लिए काम करते हैं। हमारा मानना है कि खबरों की दिशा वही तय करते हैं, जो उनके लिए पैसे देते हैं। फैसला आपका है।",
  expLoggedbutNotSubBtn: "सब्सक्राइब करें",
  podHeaderNotLoggedIn: "बेहतर अनुभव के लिए लॉग इन करें",
  podNotLoggedIn: "लॉग इन करते ही पॉडकास्ट प्लेयर की सारी सुविधाएं आपकी",
  podNotLoggedInBtn: "अभी लॉग इन करें",
  podHeaderLoggedbutNotSub: "वेलमोरन",
  podLoggedbutNotSub: "हमारी ऑडियो पत्रकारिता विज्ञापनदाताओं के नहीं, आप जैसे श्रोताओं के भरोसे चलती है।",
  podLoggedbutNotSubBtn: "अभी सब्सक्राइब करें",
};
