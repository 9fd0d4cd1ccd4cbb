import { link, type FaqQuestion } from "../../../components/faq/questions";
import { web } from "../../../data/config/contacts";

export const eventQuestions: readonly FaqQuestion[] = [
  {
    question: "Do subscribers get free passes for events?",
    answer: [
      "Yes, one for each event, as long as there are chairs. The invitation comes by e-mail a week before, and the first answers get the passes. If you can’t come after all, tell us: there is a list of people who would.",
    ],
  },
  {
    question: "What is the Kesto Media Mela?",
    answer: [
      [
        "Two days a year on which those who make the news answer those who read it. Every session is held twice, in English and in Hindi, and no sponsor’s name hangs behind the speakers. Look at",
        link("the earlier editions", { url: web.mediaMela }),
      ],
    ],
  },
  {
    question: "What is Kesto Chatbox?",
    answer: [
      "An hour a month in which subscribers write and the whole newsroom answers, while it happens. Questions about money go first. We send the link on the day before.",
    ],
  },
  {
    question: "What is Kesto Baithak?",
    answer: [
      "An evening on the floor of somebody’s living room, with one reporter, one story and at most thirty subscribers. It moves from town to town. If your floor is large enough, offer it in your answer to an invitation.",
    ],
  },
];
