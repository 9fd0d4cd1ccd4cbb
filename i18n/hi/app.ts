import type { HindiTexts } from "./HindiTexts";

/** General texts, such as errors, empty states, and buttons that many screens share. */
export const app: HindiTexts<"app"> = {
  success: "हो गया",
  error: "गड़बड़ी",
  failed: "खबरें अभी लोड नहीं हो पा रही हैं",
  failedHint: "फिर से कोशिश करने के लिए नीचे खींचें।",
  offlineHint: "इंटरनेट वापस आते ही यह अपने आप लोड हो जाएगा।",
  offlineRetry: "आप ऑफलाइन हैं। कृपया इंटरनेट चालू करके फिर कोशिश करें",
  noStories: "कोई खबर नहीं मिली",
  storyNotFound: "माफ कीजिए, यह खबर नहीं मिल पाई",
  noStory: "माफ कीजिए, यह खबर नहीं मिल पाई",
  noCollection: "माफ कीजिए, ये खबरें नहीं मिल पाईं",
  noMenu: "मेन्यू अभी लोड नहीं हो पा रहा है",
  noTeam: "टीम की जानकारी अभी लोड नहीं हो पा रही है",
  noAuthor: "माफ कीजिए, लेखक की जानकारी नहीं मिल पाई",
  authorNotFound: "ये लेखक नहीं मिले",
  wentWrong: "कुछ गड़बड़ हो गई",
  refresh: "फिर से लोड करें",
  close: "बंद करें",
  closeMessage: "यह संदेश बंद करता है",
  opensMessage: "यह संदेश खोलता है",
  notificationsTitle: "नोटिफिकेशन चालू करें",
  notificationsText: "हमारी नई खबरें पाने के लिए ऐप की सेटिंग्स में नोटिफिकेशन चालू करें।",
  notNow: "अभी नहीं",
  phoneSettings: "सेटिंग्स",
};
