import { link, mailLink, type FaqQuestion } from "../../../components/faq/questions";
import { mail, web } from "../../../data/config/contacts";

export const websiteQuestions: readonly FaqQuestion[] = [
  {
    question: "How do I give a subscription away on the website?",
    answer: [
      [
        "Choose the gift on",
        link("the website’s subscription page", { url: web.subscribe }),
        "then enter the name and the e-mail address of the person whom it is for. In this app the same form stands in the Menu tab, under Gift a subscription.",
      ],
    ],
  },
  {
    question: "Why does the website ask me to log in again before I comment?",
    answer: [
      "Because the comments ask for more than the stories do: they want to know who speaks. Log in once more with the same address, and the browser remembers it for a month.",
    ],
  },
  {
    question: "How do I get into the community server from the website?",
    answer: [
      [
        "Open",
        link("your account’s details", { url: web.account }),
        "and enter your Discord ID there. Whether you do it on the website or in this app, once is enough.",
      ],
    ],
  },
  {
    question: "May I share a locked story with a friend?",
    answer: [
      "Yes, as a link. Your friend sees how the story begins, and then the paywall. If you want them to read on, give them a subscription: a year costs less than twelve months.",
      "Please don’t share your login. It also opens your comments and your address.",
    ],
  },
  {
    question: "I have paid by UPI on the website, and nothing has opened. What now?",
    answer: [
      [
        "Wait for ten minutes, then log out and in again. Some payments reach us late, and none is lost on the way. If it is still locked after an hour, send the payment’s number to",
        mailLink(mail.subscriptions),
      ],
    ],
  },
];
