import { imageKeys } from "./outlet";
import { S3_BASE_URL } from "./settings";

/** Text and image that ask the user to subscribe. */
interface SubscriptionAppeal {
  /** Stories refer to an appeal by its name. */
  name: string;
  text: string;
  hindiText: string;
  imageURL: string;
}

export const defaultAppealImage = S3_BASE_URL + imageKeys.press;

/** Texts that ask for a subscription, by type of story. */
export const SUBSCRIPTION_APPEALS: readonly SubscriptionAppeal[] = [
  {
    name: "ground reports",
    text: "This report took weeks, a train, two buses and a lot of listening. No advertiser paid for the tickets. Readers did.",
    hindiText: "इस रिपोर्ट में हफ्ते लगे, एक ट्रेन, दो बसें और बहुत-सा धीरज। टिकट के पैसे किसी विज्ञापनदाता ने नहीं, पाठकों ने दिए।",
    imageURL: defaultAppealImage,
  },
  {
    name: "podcasts",
    text: "Our podcasts have no sponsors, so no subject is off limits. If you like what you hear, help us make the next one.",
    hindiText:
      "हमारे पॉडकास्ट का कोई प्रायोजक नहीं, इसलिए किसी का लिहाज भी नहीं। सुनकर अच्छा लगा हो तो अगला एपिसोड बनाने में साथ दीजिए।",
    imageURL: S3_BASE_URL + imageKeys.downstream,
  },
  {
    name: "stories on media acquisitions",
    text: "Whoever owns the news decides what news you get. No one can buy our newsroom, because our readers pay for it. Subscribe and become one of them.",
    hindiText:
      "खबर का मालिक तय करता है कि आप तक कौन-सी खबर पहुंचेगी। हमारा न्यूज़रूम पाठकों के पैसे से चलता है, इसलिए उसे कोई खरीद नहीं सकता। सब्सक्राइब करके आप भी साथ आइए।",
    imageURL: defaultAppealImage,
  },
  {
    name: "independent media",
    text: "We don’t run ads, so we answer only to our readers. Subscribe to keep it that way.",
    hindiText:
      "हम विज्ञापन नहीं लेते, इसलिए किसी के एहसानमंद नहीं। हमारी जवाबदेही सिर्फ आपसे है। सब्सक्राइब कीजिए, ताकि यह ऐसे ही रहे।",
    imageURL: S3_BASE_URL + imageKeys.newsroom,
  },
  {
    name: "tea stall parliament",
    text: "Our cartoonist draws who she likes, how she likes. All it takes is a pen, a steady hand and readers who pay for the ink.",
    hindiText: "",
    imageURL: defaultAppealImage,
  },
];
