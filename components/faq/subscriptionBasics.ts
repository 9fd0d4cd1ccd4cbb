import { web } from "../../data/config/contacts";
import { subscribe as english } from "../../i18n/en/subscribe";
import { subscribe as hindi } from "../../i18n/hi/subscribe";
import type { Place } from "../text/places";
import { faqItems, link, type FaqQuestion } from "./questions";

type Text = keyof typeof english & keyof typeof hindi;

const of = (key: Text) => ({ en: english[key], hi: hindi[key] });

/** A text cut where some of its words lead somewhere. */
function around(key: Text, words: { en: string; hi: string }, to: Place) {
  const [en, hi] = [english[key].split(words.en), hindi[key].split(words.hi)];
  const side = (at: 0 | 1) => ({ en: en[at]?.trim() ?? "", hi: hi[at]?.trim() ?? "" });
  return [side(0), link(words, to), side(1)];
}

const plans: Place = { route: "Subscribe" };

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
      "No. Most stories and podcasts are open to everybody, and so are saving, searching and the settings. Some reports and episodes are for subscribers, and so is writing comments.",
    ],
  },
  {
    question: "Is there a free trial?",
    answer: [
      "No, not at the moment. Read what is open, for as long as you like: that is our trial, and it doesn’t ask for a card.",
    ],
  },
  {
    question: "I had a free trial. When does it turn into a subscription?",
    answer: [
      "On the day after its last one, unless you have cancelled it. The card that you gave then pays for the first month. Your trial’s last day stands under Active Subscriptions, in Manage Account.",
    ],
  },
  {
    question: "Can I cancel during a free trial?",
    answer: [
      "Yes, on any day of it, and you pay nothing. You keep the trial to its end. Cancel it like every subscription: the next answer tells how.",
    ],
  },
  {
    question: "How do I cancel my subscription?",
    answer: [
      "Open the Menu tab, then Manage Account and Active Subscriptions. Press Cancel Subscription under your plan, choose a reason, and press it once more. We ask why, and then we let you go.",
      "You keep everything until the period that you have paid for ends. A plan that you have paid once has no such button, because it ends by itself.",
      "We return no part of a month that has begun. A year we return in full if you write to us within seven days of paying.",
    ],
  },
  {
    question: "Can I have a second free trial?",
    answer: [
      "No. A trial was one for each reader, and we offer none now. If money is what keeps you away, students pay half, and some get a subscription that another reader has paid for.",
    ],
  },
];

/** What readers ask about subscriptions, by the number that each question has on the page of all of them. */
export const subscriptionBasics = faqItems(basics);
