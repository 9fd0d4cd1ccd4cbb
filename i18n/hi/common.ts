import type { HindiTexts } from "./HindiTexts";

export const common: HindiTexts<"common"> = {
  ok: "OK",
  Cancel: "रद्द करें",
  Subscribe: "सब्सक्राइब करें",
  AlsoRead: "और पढ़ें",
  ViewAll: "सभी देखें",
  SubscribeNow: "अभी सब्सक्राइब करें",
  SubscribeNowNew: "अभी सब्सक्राइब करें",
  LatestVideos: "ताजा वीडियो",
  OtherShows: "अन्य शो",
  YouMayAlsoLike: "आपको यह भी पसंद आ सकता है",
  CommentsCanBePostedBySubscribersOnly: "केवल सब्सक्राइबर ही कमेंट कर सकते हैं",
  findUsOn: "हमसे यहां जुड़ें",
  Note: "ध्यान दें",
  Continue: "जारी रखें",
  SignUp: "साइन अप करें",
  ViewMore: "और देखें",
  RestartMsg: "कृपया रुकें, अपडेट के बाद ऐप कुछ ही सेकंड में फिर से शुरू होगा...",
  NoEpisodeDetail: "Episode detail not found",
};
