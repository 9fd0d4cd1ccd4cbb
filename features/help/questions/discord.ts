import { createEmailLink, type FaqQuestion } from "../../../components/faq/toFaqItems";
import { emails } from "../../../data/config/contacts";

export const discordQuestions: readonly FaqQuestion[] = [
  {
    question: "How do I join the subscriber channels?",
    answer: [
      "Go to Menu > Readers’ community and tap Join the server. Then enter your Discord ID on the same page. You’ll get access within a few minutes. You need an active Brakken or Solvane subscription.",
    ],
  },
  {
    question: "Which channels are for subscribers only?",
    answer: [
      "The newsroom, the reading room and the voice channel for the monthly talk, where reporters talk about what they’re working on. All other channels are open to everyone on the server.",
    ],
  },
  {
    question: "What happens to my Discord access when my subscription ends?",
    answer: [
      "You can stay on the server, but you lose access to the subscriber channels. Your messages stay there. If you subscribe again, you get access back automatically.",
    ],
  },
  {
    question: "Is there a channel for subscribers who live abroad?",
    answer: [
      [
        "Yes, it’s called Far from home. To get access, send your Discord ID and the country you live in to",
        createEmailLink(emails.subscriptions),
      ],
    ],
  },
];
