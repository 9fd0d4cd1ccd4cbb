import { mailLink, type FaqQuestion } from "../../../components/faq/questions";
import { mail } from "../../../data/config/contacts";

export const merchandiseQuestions: readonly FaqQuestion[] = [
  {
    question: "When does my order from the shop arrive?",
    answer: [
      [
        "Within two to three weeks. Each order is packed after it has come in, in the room where the archive used to be. Where it is now stands under Store Purchase, in Manage Account. If the three weeks are over, write to",
        mailLink(mail.shop),
      ],
    ],
  },
  {
    question: "When do the gifts for backing a project or the Legal Fund arrive?",
    answer: [
      [
        "Within six weeks of your contribution, because we send them when a round is complete. They go to the address that you gave after paying. If you gave none, or have moved since, write to",
        mailLink(mail.shop),
      ],
    ],
  },
  {
    question: "Do you deliver outside India?",
    answer: [
      "No. The postage would cost more than the mug. You can order for somebody in India: enter their address when you check out.",
    ],
  },
];
