/*
 * Prepares sample push notifications in pairs, one English and one Hindi. For each language,
 * createInBothLanguages asks one function for the data and another for the title and body, and the
 * pair is spread into the exported list. Messages about stories, episodes and products take their
 * ids and titles from the other sample content, while the rest use fixed text. The lookups run
 * while this module loads, so the imported lists have to be complete by then.
 */
import type { PushMessage } from "../../platform/vendors/pushMessaging";
import { allEpisodes } from "./podcasts";
import { allProducts } from "./shop/products";
import { siteUrl } from "./site";
import { stories } from "./stories";

interface SampleMessage {
  name: string;
  language: "en" | "hi";
  /** True if the notification is only shown while the app is in the background. */
  isOnlyOutside?: boolean;
  message: PushMessage;
}

/**
 * The order matters, since createInBothLanguages unpacks the two strings by position.
 */
type MessageText = readonly [title: string, body: string];

/**
 * Returns the English message first, then the Hindi one, both under the same name. A callback
 * whose data is the same in both languages simply ignores its argument.
 */
const createInBothLanguages = (
  name: string,
  getData: (language: SampleMessage["language"]) => PushMessage["data"],
  getText: (language: SampleMessage["language"]) => MessageText,
) =>
  (["en", "hi"] as const).map((language): SampleMessage => {
    const [title, body] = getText(language);
    const message = { data: getData(language), notification: { title, body } };
    // The flag is derived from the event type instead of being passed in: true for
    // featured_stories, false for the other types.
    return { name, language, isOnlyOutside: message.data.event_type === "featured_stories", message };
  });

/**
 * One character from the Devanagari block is enough, so a headline that mixes both scripts counts
 * as Hindi.
 */
const isHindi = (text: string) => /[\u0900-\u097f]/.test(text);
/**
 * Takes the first match in list order and passes over stories that need a subscription. A story
 * without a headline is tested as an empty string, and so counts as English.
 */
const findStory = (language: string) =>
  stories.find(({ headline, access }) => isHindi(headline ?? "") === (language === "hi") && access !== "subscription");
/**
 * Episodes state their language in a field, so they need no look at the script of their title.
 */
const findEpisode = (language: string) => allEpisodes.find(({ lang }) => lang === language);
/**
 * The first product serves both languages. It is undefined if the list is empty, hence the
 * optional chaining where it is used.
 */
const [product] = allProducts;

/**
 * Every language other than "hi" gets the English text.
 */
const createTextGetter =
  (english: MessageText, hindi: MessageText) =>
  (language: string): MessageText =>
    language === "hi" ? hindi : english;

/**
 * Uses the same lookup as createStoryData, so the headline on show and the story id in the data
 * belong to the same story.
 */
const getStoryText = (language: string): MessageText => [
  language === "hi" ? "नई रिपोर्ट" : "New story",
  findStory(language)?.headline ?? "",
];
/**
 * Takes the event type first and returns the function that is then called once per language. "New
 * story" and "Featured story" therefore point to the same story and differ only in their type.
 */
const createStoryData = (event_type: string) => (language: string) => ({
  event_type,
  story_id: String(findStory(language)?.id),
});

/** One push notification of each type, in both languages. */
export const sampleMessages: readonly SampleMessage[] = [
  ...createInBothLanguages("New story", createStoryData("new_story_published"), getStoryText),
  ...createInBothLanguages("Featured story", createStoryData("featured_stories"), getStoryText),
  ...createInBothLanguages(
    "New episode",
    (language) => ({ event_type: "new_podcast_published", podcast_id: String(findEpisode(language)?.id) }),
    (language) => [language === "hi" ? "नया एपिसोड" : "New episode", findEpisode(language)?.title ?? ""],
  ),
  ...createInBothLanguages(
    "Subscribe",
    () => ({ event_type: "subscription_notification", routeName: "Subscribe" }),
    createTextGetter(
      ["Our reporting is paid for by its readers", "Join them today."],
      ["हमारी पत्रकारिता पाठकों के दम पर चलती है", "आज ही उनके साथ जुड़ें।"],
    ),
  ),
  ...createInBothLanguages(
    "Subscription ends",
    () => ({ event_type: "subscription_expired" }),
    createTextGetter(
      ["Your subscription ends this week", "Renew it to keep reading everything."],
      ["आपका सब्सक्रिप्शन इस हफ्ते खत्म हो रहा है", "सब कुछ पढ़ते रहने के लिए इसे रिन्यू करें।"],
    ),
  ),
  ...createInBothLanguages(
    "Order placed",
    () => ({ event_type: "shopify_order_creation" }),
    createTextGetter(
      ["Order received", "Thank you for shopping with us."],
      ["आपका ऑर्डर हमें मिल गया", "खरीदारी के लिए शुक्रिया।"],
    ),
  ),
  ...createInBothLanguages(
    "Order paid",
    () => ({ event_type: "shopify_order_payment" }),
    createTextGetter(
      ["Payment received", "We’re packing your order."],
      ["आपका भुगतान मिल गया", "हम आपका ऑर्डर पैक कर रहे हैं।"],
    ),
  ),
  ...createInBothLanguages(
    "Order sent",
    () => ({ event_type: "shopify_order_fullfillment" }),
    createTextGetter(
      ["Your order is on its way", "We shipped it today."],
      ["आपका ऑर्डर रवाना हो गया", "हमने इसे आज भेज दिया है।"],
    ),
  ),
  ...createInBothLanguages(
    "Gift a subscription",
    () => ({ event_type: "gift_subscrption_remainder" }),
    createTextGetter(
      ["Know someone who’d enjoy Kestoria?", "Gift them a subscription."],
      ["कोई है जिसे हमारी रिपोर्टें पसंद आएंगी?", "उन्हें सब्सक्रिप्शन गिफ्ट करें।"],
    ),
  ),
  ...createInBothLanguages(
    "New product",
    () => ({ event_type: "new_product_added", product_id: String(product?.id) }),
    createTextGetter(["New in our store", product?.title ?? ""], ["हमारे स्टोर में नया", product?.title ?? ""]),
  ),
  ...createInBothLanguages(
    "Discount",
    () => ({ event_type: "discount", routeName: "KestoStore" }),
    createTextGetter(
      ["Ten per cent off this week", "On everything in our store."],
      ["इस हफ्ते दस प्रतिशत की छूट", "हमारे स्टोर की हर चीज पर।"],
    ),
  ),
  ...createInBothLanguages(
    "New campaign",
    () => ({ event_type: "kesto_Valdra_subscription", routeName: "KestoValdra" }),
    createTextGetter(
      ["A new project needs your support", "See what we want to report on."],
      ["एक नए प्रोजेक्ट को आपका साथ चाहिए", "देखें कि हम किस पर रिपोर्ट करना चाहते हैं।"],
    ),
  ),
  ...createInBothLanguages(
    "Rate the app",
    () => ({ event_type: "rating_app", customUrl: `${siteUrl}/get-the-app` }),
    createTextGetter(["Enjoying the app?", "Rate it in the app store."], ["ऐप कैसा लग रहा है?", "ऐप स्टोर पर इसे रेटिंग दें।"]),
  ),
];
