/*
 * Builds the subscription questions once, when the module is loaded, with titles for both
 * languages; the card picks one later. Texts are looked up by `of`, and `around` cuts a paragraph
 * into text, link and text. `faqItems` then numbers questions, paragraphs and parts, drops parts
 * that are empty in both languages and gives links their `onPress`.
 */
import { web } from "../../data/config/contacts";
import { subscribe as english } from "../../i18n/en/subscribe";
import { subscribe as hindi } from "../../i18n/hi/subscribe";
import type { Place } from "../text/places";
import { faqItems, link, type FaqQuestion } from "./questions";

/**
 * A key has to exist in both text objects, so a text with only one language can't be named here.
 */
type Text = keyof typeof english & keyof typeof hindi;

const of = (key: Text) => ({ en: english[key], hi: hindi[key] });

/** A text cut where some of its words lead somewhere. */
function around(key: Text, words: { en: string; hi: string }, to: Place) {
  // The link words must occur exactly once in the text of each language, in the same spelling and
  // case. If they are missing, `split` returns the whole text as one piece and the link is added
  // after it. If they occur twice, the third piece is lost.
  const [en, hi] = [english[key].split(words.en), hindi[key].split(words.hi)];
  // Blanks are trimmed because the card adds a space after each part. "Now choose a plan here"
  // would give "Now" and "here" around the link.
  const side = (at: 0 | 1) => ({ en: en[at]?.trim() ?? "", hi: hi[at]?.trim() ?? "" });
  return [side(0), link(words, to), side(1)];
}

const plans: Place = { route: "Subscribe" };

/**
 * The order sets the ids: the question from key "19" gets id 1 and the one from key "54" gets id
 * 13. The answer about cancelling during a trial points to the next one, so these two must stay
 * together.
 */
const basics: readonly FaqQuestion[] = [
  {
    question: of("19"),
    answer: [around("20", { en: "choose a plan", hi: "प्लान चुनें" }, plans)],
  },
  {
    question: of("21"),
    answer: [around("22", { en: "Choose a plan", hi: "प्लान चुनें" }, plans), of("23"), of("24"), of("25")],
  },
  { question: of("26"), answer: [of("27")] },
  {
    question: of("28"),
    answer: [
      around(
        "29",
        { en: "only our subscribers get in full.", hi: "केवल हमारे सब्सक्राइबर पढ़, देख और सुन सकते हैं।" },
        { route: "CollectionDetail", params: { slugName: "Subscriber Only", slug: "subscriber-only" } },
      ),
      of("30"),
    ],
  },
  { question: of("31"), answer: [of("32")] },
  { question: of("33"), answer: [of("34"), of("35"), of("36")] },
  { question: of("37"), answer: [of("38"), of("39")] },
  { question: of("40"), answer: [of("41")] },
  { question: of("42"), answer: [of("43")] },
  {
    question: of("44"),
    answer: [
      around(
        "45",
        { en: "Open the sponsorship form", hi: "छात्र सब्सक्रिप्शन के पेज से स्पॉन्सर फॉर्म खोलें," },
        { url: web.sponsorStudents, isTriedAnyway: true },
      ),
    ],
  },
  {
    question: of("46"),
    answer: [
      around(
        "47",
        { en: "form for free subscriptions", hi: "मुफ्त सब्सक्रिप्शन का फॉर्म" },
        { route: "StudentSubscription" },
      ),
    ],
  },
  { question: of("48"), answer: [of("49")] },
  { question: of("54"), answer: [of("55")] },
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

/** What readers ask about subscriptions, by the number that each question has on the page of all of them. */
export const subscriptionBasics = faqItems(basics);
