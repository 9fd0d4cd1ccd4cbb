import type { HindiTexts } from "./HindiTexts";

export const textinput: HindiTexts<"textinput"> = {
  ShareYourThoughts: "अपने विचार साझा करें",
  NameOfYourFriend: "आपके दोस्त का नाम",
  EnterFriendsEmailId: "दोस्त का ईमेल आईडी दर्ज करें",
  EnterYourEmailId: "अपनी ईमेल आईडी दर्ज करें",
  Search: "खोजें",
  ExampleIssues: "उदाहरण: समस्याएँ",
  CancelReason: "रद्द करने की वजह",
  EnterDiscordId: "डिस्कॉर्ड आईडी दर्ज करें",
  Ex2: "जैसे: 2",
  SortBy: "क्रम चुनें",
  NameGoesHere: "यहां नाम लिखें",
  Message: "संदेश",
  IssueType: "समस्या प्रकार",
  SelectPlan: "प्लान चुनें",
  EnterOTP: "ओटीपी दर्ज करें",
  SearchSectionsHere: "यहाँ खंड खोजें",
  FieldRequired: "इसे भरना जरूरी है",
  FormIncomplete: "अपूर्ण प्रविष्टियां. कृपया सभी जानकारियां भरें",
};
