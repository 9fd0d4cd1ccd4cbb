import type { FaqItem } from "../../components/faq/FaqItem";
import { subscriptionFaqItems } from "../../components/faq/subscriptionFaqItems";
import { toFaqItems } from "../../components/faq/toFaqItems";
import type { RouteName } from "../../data/records/routes";
import { discordQuestions } from "./questions/discord";
import { eventQuestions } from "./questions/events";
import { jointSubscriptionQuestions } from "./questions/jointSubscription";
import { loginQuestions } from "./questions/login";
import { merchandiseQuestions } from "./questions/merchandise";
import { paymentQuestions } from "./questions/payment";
import { podcastQuestions } from "./questions/podcasts";
import { websiteQuestions } from "./questions/website";

interface Category {
  route: Extract<RouteName, `${string}Faq`>;
  /** Name of the category in the list of categories, and heading of its page. */
  label: string;
  questions: readonly FaqItem[];
  /** Scrolls the page's header with the content. */
  shouldScrollHeader?: boolean;
}

/** FAQ categories in display order. */
export const categories: readonly Category[] = [
  { route: "SubscriptionBasicsFaq", label: "Subscription basics", questions: subscriptionFaqItems },
  {
    route: "LoginFaq",
    label: "Login, paywall access, subscription issues and subscriber benefits",
    questions: toFaqItems(loginQuestions),
  },
  {
    route: "KestoPelmarFaq",
    label: "Kesto-Pelmar Joint Subscription",
    questions: toFaqItems(jointSubscriptionQuestions),
  },
  { route: "PaymentFaq", label: "Payment related issues", questions: toFaqItems(paymentQuestions) },
  {
    route: "PodcastFaq",
    label: "Podcast player and access",
    questions: toFaqItems(podcastQuestions),
    shouldScrollHeader: true,
  },
  { route: "WebsiteFaq", label: "Website features", questions: toFaqItems(websiteQuestions), shouldScrollHeader: true },
  { route: "EventFaq", label: "Events and webinars", questions: toFaqItems(eventQuestions) },
  { route: "MerchFaq", label: "Merchandise", questions: toFaqItems(merchandiseQuestions), shouldScrollHeader: true },
  { route: "DiscordFaq", label: "Discord", questions: toFaqItems(discordQuestions) },
];
