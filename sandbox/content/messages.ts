import type { PushMessage } from "../../platform/vendors/pushMessaging";
import { allEpisodes } from "./podcasts";
import { goods } from "./shop/goods";
import { siteAddress } from "./site";
import { stories } from "./stories";

interface SampleMessage {
  name: string;
  language: "en" | "hi";
  /** The open app shows nothing of it: readers see it on the phone alone. */
  isOnlyOutside?: boolean;
  message: PushMessage;
}

type Words = readonly [title: string, body: string];

/** The same message in both languages, each about something that exists in it. */
const both = (
  name: string,
  data: (language: SampleMessage["language"]) => PushMessage["data"],
  words: (language: SampleMessage["language"]) => Words,
) =>
  (["en", "hi"] as const).map((language): SampleMessage => {
    const [title, body] = words(language);
    const message = { data: data(language), notification: { title, body } };
    return { name, language, isOnlyOutside: message.data.event_type === "featured_stories", message };
  });

const isHindi = (text: string) => /[\u0900-\u097f]/.test(text);
const findStory = (language: string) =>
  stories.find(({ headline, access }) => isHindi(headline ?? "") === (language === "hi") && access !== "subscription");
const findEpisode = (language: string) => allEpisodes.find(({ lang }) => lang === language);
const [product] = goods;

const fixed =
  (english: Words, hindi: Words) =>
  (language: string): Words =>
    language === "hi" ? hindi : english;

const storyWords = (language: string): Words => [
  language === "hi" ? "नई रिपोर्ट" : "New story",
  findStory(language)?.headline ?? "",
];
const storyData = (event_type: string) => (language: string) => ({
  event_type,
  story_id: String(findStory(language)?.id),
});

/** One of every kind that the outlet sends. Kinds without a screen of their own name one. */
export const sampleMessages: readonly SampleMessage[] = [
  ...both("New story", storyData("new_story_published"), storyWords),
  ...both("Featured story", storyData("featured_stories"), storyWords),
  ...both(
    "New episode",
    (language) => ({ event_type: "new_podcast_published", podcast_id: String(findEpisode(language)?.id) }),
    (language) => [language === "hi" ? "नया एपिसोड" : "New episode", findEpisode(language)?.title ?? ""],
  ),
  ...both(
    "Subscribe",
    () => ({ event_type: "subscription_notification", routeName: "Subscribe" }),
    fixed(
      ["Our reporting is paid for by its readers", "Join them today."],
      ["हमारी पत्रकारिता पाठकों के दम पर चलती है", "आज ही उनके साथ जुड़ें।"],
    ),
  ),
  ...both(
    "Subscription ends",
    () => ({ event_type: "subscription_expired" }),
    fixed(
      ["Your subscription ends this week", "Renew it to keep reading everything."],
      ["आपका सब्सक्रिप्शन इस हफ्ते खत्म हो रहा है", "सब कुछ पढ़ते रहने के लिए इसे रिन्यू करें।"],
    ),
  ),
  ...both(
    "Order placed",
    () => ({ event_type: "shopify_order_creation" }),
    fixed(["Order received", "Thank you for shopping with us."], ["आपका ऑर्डर हमें मिल गया", "खरीदारी के लिए शुक्रिया।"]),
  ),
  ...both(
    "Order paid",
    () => ({ event_type: "shopify_order_payment" }),
    fixed(["Payment received", "We’re packing your order."], ["आपका भुगतान मिल गया", "हम आपका ऑर्डर पैक कर रहे हैं।"]),
  ),
  ...both(
    "Order sent",
    () => ({ event_type: "shopify_order_fullfillment" }),
    fixed(["Your order is on its way", "We shipped it today."], ["आपका ऑर्डर रवाना हो गया", "हमने इसे आज भेज दिया है।"]),
  ),
  ...both(
    "Gift a subscription",
    () => ({ event_type: "gift_subscrption_remainder" }),
    fixed(
      ["Know someone who’d enjoy Kestoria?", "Gift them a subscription."],
      ["कोई है जिसे हमारी रिपोर्टें पसंद आएंगी?", "उन्हें सब्सक्रिप्शन गिफ्ट करें।"],
    ),
  ),
  ...both(
    "New product",
    () => ({ event_type: "new_product_added", product_id: String(product?.id) }),
    fixed(["New in our store", product?.title ?? ""], ["हमारे स्टोर में नया", product?.title ?? ""]),
  ),
  ...both(
    "Discount",
    () => ({ event_type: "discount", routeName: "KestoStore" }),
    fixed(
      ["Ten per cent off this week", "On everything in our store."],
      ["इस हफ्ते दस प्रतिशत की छूट", "हमारे स्टोर की हर चीज पर।"],
    ),
  ),
  ...both(
    "New campaign",
    () => ({ event_type: "kesto_Valdra_subscription", routeName: "KestoValdra" }),
    fixed(
      ["A new project needs your support", "See what we want to report on."],
      ["एक नए प्रोजेक्ट को आपका साथ चाहिए", "देखें कि हम किस पर रिपोर्ट करना चाहते हैं।"],
    ),
  ),
  ...both(
    "Rate the app",
    () => ({ event_type: "rating_app", customUrl: `${siteAddress}/get-the-app` }),
    fixed(["Enjoying the app?", "Rate it in the app store."], ["ऐप कैसा लग रहा है?", "ऐप स्टोर पर इसे रेटिंग दें।"]),
  ),
];
