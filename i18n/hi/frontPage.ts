import type { HindiTexts } from "./HindiTexts";

export const frontPage: HindiTexts<"frontPage"> = {
  exitTitle: "जरा रुकिए!",
  exitText: "क्या आप ऐप बंद करना चाहते हैं?",
  exit: "बंद करें",
  offlineTitle: "आप ऑफलाइन हैं!",
  offlineText: "कोई बात नहीं, सेव की हुई और हाल में पढ़ी खबरें आप अब भी पढ़ सकते हैं।",
  goToSaved: "सेव की हुई खबरें देखें",
  goToSavedHint: "सेव की हुई खबरों का पेज खोलता है",
  bannerHint: "सब्सक्रिप्शन का पेज खोलता है",
  supportTitle: "स्वतंत्र मीडिया का साथ दें",
  supportContent: "हमारे काम में साथ दें",
  supportText:
    "Kestoria चाहता है कि खबरें विज्ञापनदाताओं की नहीं, जनता की सेवा करें। हमारा मानना है कि किसी भी कोशिश की दिशा वही तय करते हैं, जो उसे टिकाए रखते हैं। फैसला आपका है।",

  viewAllOf: "{{title}}: सभी खबरें देखें",
  viewAllHint: "{{title}} की सभी खबरें दिखाता है",
  viewSectionHint: "{{title}} की सभी खबरें दिखाता है",
  collectionHint: "इसकी सभी खबरें दिखाता है",
  episodeStoryHint: "पॉडकास्ट की खबर खोलता है",
  seriesWithSummary: "{{name}}: {{summary}}",
  series: "{{name}}: इसकी खबरें देखें",
};
