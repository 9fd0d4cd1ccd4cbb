import { createLink, createEmailLink, type FaqQuestion } from "../../../components/faq/toFaqItems";
import { emails, webUrls } from "../../../data/config/contacts";

export const websiteQuestions: readonly FaqQuestion[] = [
  {
    question: "How do I gift a subscription on the website?",
    answer: [
      [
        "Choose Gift on",
        createLink("the website’s subscription page", { url: webUrls.subscribe }),
        "then enter the recipient’s name and email address. In this app, go to Menu > Gift a subscription.",
      ],
    ],
  },
  {
    question: "Why does the website ask me to log in again before I comment?",
    answer: [
      "You need a recent login to comment. Log in again with the same email address, and your browser will remember you for a month.",
    ],
  },
  {
    question: "How do I join the community server from the website?",
    answer: [
      [
        "Open",
        createLink("your account’s details", { url: webUrls.account }),
        "and enter your Discord ID. You only need to do this once, either on the website or in this app.",
      ],
    ],
  },
  {
    question: "Can I share a locked story with a friend?",
    answer: [
      "Yes, you can share a link. Your friend will see the beginning of the story, then the paywall. To let them read everything, gift them a subscription.",
      "Please don’t share your login. It also gives access to your comments and address.",
    ],
  },
  {
    question: "I paid by UPI on the website, but the story is still locked. What should I do?",
    answer: [
      [
        "Wait ten minutes, then log out and log in again. UPI payments are sometimes delayed. If it’s still locked after an hour, send your payment ID to",
        createEmailLink(emails.subscriptions),
      ],
    ],
  },
];
