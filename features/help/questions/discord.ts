import { mailLink, type FaqQuestion } from "../../../components/faq/questions";
import { mail } from "../../../data/config/contacts";

export const discordQuestions: readonly FaqQuestion[] = [
  {
    question: "How do I get into the subscribers’ channels?",
    answer: [
      "Open Readers’ community in the Menu tab, press Join the server, and then enter your Discord ID on the same page. The channels open within a few minutes. You need a running subscription, Brakken or Solvane.",
    ],
  },
  {
    question: "Which channels are for subscribers alone?",
    answer: [
      "Those in which reporters tell what they are working on: the newsroom, the reading room, and the voice channel for the monthly talk. Everything else is open to whoever joins the server.",
    ],
  },
  {
    question: "What happens on the server when my subscription ends?",
    answer: [
      "You stay on it, and the subscribers’ channels close. What you wrote there remains. Once you subscribe again, they open by themselves.",
    ],
  },
  {
    question: "Is there a channel for subscribers who live abroad?",
    answer: [
      [
        "Yes. It is called Far from home, and is busiest when India sleeps. We open it by hand: send your Discord ID and the country to",
        mailLink(mail.subscriptions),
      ],
    ],
  },
];
