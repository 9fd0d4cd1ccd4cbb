import { createEmailLink, type FaqQuestion } from "../../../components/faq/toFaqItems";
import { emails } from "../../../data/config/contacts";

export const merchandiseQuestions: readonly FaqQuestion[] = [
  {
    question: "When will my order arrive?",
    answer: [
      [
        "Within two to three weeks. To check its status, go to Menu > Manage Account > Store Purchase. If it hasn’t arrived after three weeks, write to",
        createEmailLink(emails.shop),
      ],
    ],
  },
  {
    question: "When will I get my gifts for backing a project or the Legal Fund?",
    answer: [
      [
        "Within six weeks of your contribution. We send them to the address you entered after paying. If you didn’t enter one, or you’ve moved since, write to",
        createEmailLink(emails.shop),
      ],
    ],
  },
  {
    question: "Do you deliver outside India?",
    answer: [
      "No, we only deliver within India. You can order for someone in India by entering their address at checkout.",
    ],
  },
];
