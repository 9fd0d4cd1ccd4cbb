/*
 * Holds the content of the subscription FAQ and converts it at import into items that `NewFaqCard`
 * can show. A paragraph is a plain English string, a text looked up in both languages, or the
 * three parts from `splitAtLink`. `toFaqItems` does the numbering, removes parts without text and
 * wraps link targets in `onPress` handlers, so a target is opened only on a press.
 */
import { webUrls } from "../../data/config/contacts";
import { subscribe as english } from "../../i18n/en/subscribe";
import { subscribe as hindi } from "../../i18n/hi/subscribe";
import type { LinkTarget } from "../text/linkTarget";
import { toFaqItems, createLink, type FaqQuestion } from "./toFaqItems";

/**
 * The intersection allows only keys that both languages have.
 */
type FaqTextKey = keyof typeof english & keyof typeof hindi;

/**
 * Returns both texts instead of choosing one, so the items don't have to be rebuilt when the
 * language changes.
 */
const getTranslations = (key: FaqTextKey) => ({ en: english[key], hi: hindi[key] });

/** Splits a text into a link and the parts before and after it. */
function splitAtLink(key: FaqTextKey, linkText: { en: string; hi: string }, target: LinkTarget) {
  // `linkText` has to match the text exactly, and only once per language. Without a match, the
  // full text stays in front and the link words are repeated after it. A second match is dropped
  // together with all that follows it. The test of `subscriptionFaqItems` fails in both cases.
  const englishParts = english[key].split(linkText.en);
  const hindiParts = hindi[key].split(linkText.hi);
  // For "Please choose a plan first", index 0 would give "Please" and index 1 "first". An index
  // without a part gives an empty text.
  const getPart = (index: 0 | 1) => ({ en: englishParts[index]?.trim() ?? "", hi: hindiParts[index]?.trim() ?? "" });
  // Both languages share these three parts, so a side that is empty in only one of them is kept.
  return [getPart(0), createLink(linkText, target), getPart(1)];
}

const plansScreen: LinkTarget = { route: "Subscribe" };

/**
 * The position sets the id, not the text key: key "19" becomes id 1, key "54" id 13, and the
 * questions in English only are 14 to 19. Moving or removing an entry changes the ids after it.
 * Punctuation directly after a link belongs in its `linkText`, because a space follows each link.
 */
const questions: readonly FaqQuestion[] = [
  {
    question: getTranslations("19"),
    answer: [splitAtLink("20", { en: "choose a plan", hi: "प्लान चुनें" }, plansScreen)],
  },
  {
    question: getTranslations("21"),
    answer: [
      splitAtLink("22", { en: "Choose a plan", hi: "प्लान चुनें।" }, plansScreen),
      getTranslations("23"),
      getTranslations("24"),
      getTranslations("25"),
    ],
  },
  { question: getTranslations("26"), answer: [getTranslations("27")] },
  {
    question: getTranslations("28"),
    answer: [
      splitAtLink(
        "29",
        { en: "only our subscribers get in full.", hi: "केवल हमारे सब्सक्राइबर पढ़, देख और सुन सकते हैं।" },
        { route: "CollectionDetail", params: { slugName: "Subscriber Only", slug: "subscriber-only" } },
      ),
      getTranslations("30"),
    ],
  },
  { question: getTranslations("31"), answer: [getTranslations("32")] },
  {
    question: getTranslations("33"),
    answer: [getTranslations("34"), getTranslations("35"), getTranslations("36")],
  },
  { question: getTranslations("37"), answer: [getTranslations("38"), getTranslations("39")] },
  { question: getTranslations("40"), answer: [getTranslations("41")] },
  { question: getTranslations("42"), answer: [getTranslations("43")] },
  {
    question: getTranslations("44"),
    answer: [
      splitAtLink(
        "45",
        { en: "Open the sponsorship form", hi: "छात्र सब्सक्रिप्शन के पेज से स्पॉन्सर फॉर्म खोलें," },
        { url: webUrls.sponsorStudents, skipsCheck: true },
      ),
    ],
  },
  {
    question: getTranslations("46"),
    answer: [
      splitAtLink(
        "47",
        { en: "form for free subscriptions", hi: "मुफ्त सब्सक्रिप्शन का फॉर्म" },
        { route: "StudentSubscription" },
      ),
    ],
  },
  { question: getTranslations("48"), answer: [getTranslations("49")] },
  { question: getTranslations("54"), answer: [getTranslations("55")] },
  {
    question: "Do I need a subscription to use the app?",
    answer: [
      "No. Most stories and podcasts are free. You only need a subscription for some reports and episodes, and to post comments.",
    ],
  },
  {
    question: "Is there a free trial?",
    answer: ["Not at the moment, but you can read our free stories for as long as you like. No card needed."],
  },
  {
    question: "I had a free trial. When does it turn into a subscription?",
    answer: [
      "The day after your trial ends, unless you cancel first. We then charge your card for the first month. To see when your trial ends, go to Menu > Manage Account > Active Subscriptions.",
    ],
  },
  {
    question: "Can I cancel during a free trial?",
    answer: [
      "Yes, at any time, and you won’t be charged. You keep access until the trial ends. The next answer explains how to cancel.",
    ],
  },
  {
    question: "How do I cancel my subscription?",
    answer: [
      "Go to Menu > Manage Account > Active Subscriptions and tap Cancel Subscription under your plan. Choose a reason, then tap Cancel Subscription again to confirm.",
      "You keep full access until the end of the period you’ve paid for. One-time plans don’t have this button because they end automatically.",
      "We don’t refund a month that has already started. We refund an annual plan in full if you write to us within seven days of paying.",
    ],
  },
  {
    question: "Can I have a second free trial?",
    answer: [
      "No. Trials were limited to one per reader, and we no longer offer them. If cost is a problem, students get 50% off, and some get a free subscription sponsored by other readers.",
    ],
  },
];

/** Questions about subscriptions, numbered from 1. Other screens select some by id, so add new ones at the end. */
export const subscriptionFaqItems = toFaqItems(questions);
