import type { RouteName } from "../../data/records/routes";
import { subscribe as english } from "../../i18n/en/subscribe";
import { subscribe as hindi } from "../../i18n/hi/subscribe";
import type { FaqItem } from "./FaqItem";

type Navigate = (route: RouteName) => void;
type Text = keyof typeof english & keyof typeof hindi;

const of = (key: Text) => ({ title: english[key], hindiTitle: hindi[key] });
/** Not translated yet. */
const inEnglish = (title: string) => ({ title, hindiTitle: title });

const paragraphs = (...texts: readonly { title: string; hindiTitle: string; onPress?: () => void }[]) =>
  texts.map((text, index) => ({ id: index + 1, subTexts: [{ id: 1, ...text }] }));

/** What readers ask about subscriptions, by the number that each question has on the page of all of them. */
export const subscriptionBasics = (navigate: Navigate): readonly FaqItem[] => {
  const toPlans = {
    title: english["17"],
    hindiTitle: hindi["17"],
    onPress: () => navigate("Subscribe"),
  };
  return [
    { id: 1, ...of("19"), description: paragraphs(of("20"), toPlans) },
    { id: 2, ...of("21"), description: paragraphs(of("22"), of("23"), of("24"), of("25"), toPlans) },
    { id: 3, ...of("26"), description: paragraphs(of("27")) },
    {
      id: 14,
      ...inEnglish("Do I need a subscription to use the app?"),
      description: paragraphs(
        inEnglish(
          "No. Most stories and podcasts are open to everyone. Some are for subscribers, and so is writing comments.",
        ),
      ),
    },
    {
      id: 18,
      ...inEnglish("How do I cancel my subscription?"),
      description: paragraphs(
        inEnglish(
          "Open the menu, then Manage Account and Active Subscriptions, and press Cancel Subscription. You keep everything until the period that you have paid for ends.",
        ),
      ),
    },
  ];
};
