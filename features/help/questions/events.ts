import { createLink, type FaqQuestion } from "../../../components/faq/toFaqItems";
import { webUrls } from "../../../data/config/contacts";

export const eventQuestions: readonly FaqQuestion[] = [
  {
    question: "Do subscribers get free passes for events?",
    answer: [
      "Yes, one per event, while places last. We email invitations a week before, and passes go to the first people who reply. If you can’t make it, let us know so we can give your place to someone else.",
    ],
  },
  {
    question: "What is the Kesto Media Mela?",
    answer: [
      [
        "Our annual two-day festival, where the people who make the news answer the people who read it. Every session is held in English and in Hindi, and there are no sponsors. See",
        createLink("the earlier editions", { url: webUrls.mediaMela }),
      ],
    ],
  },
  {
    question: "What is Kesto Chatbox?",
    answer: [
      "A monthly one-hour live chat where subscribers ask questions and the whole newsroom answers. We take questions about money first. We send the link the day before.",
    ],
  },
  {
    question: "What is Kesto Baithak?",
    answer: [
      "An evening in a subscriber’s living room, with one reporter, one story and up to thirty subscribers, in a different town each time. If you’d like to host one, tell us when you reply to an invitation.",
    ],
  },
];
