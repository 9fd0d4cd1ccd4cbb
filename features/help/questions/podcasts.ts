import { mailLink, type FaqQuestion } from "../../../components/faq/questions";
import { mail } from "../../../data/config/contacts";

export const podcastQuestions: readonly FaqQuestion[] = [
  {
    question: "How do I listen in the app?",
    answer: [
      "Open the Podcast tab, choose a show, and press play on an episode. It goes on while you read, and while the phone is in your pocket.",
      "Under Queue you set what comes next. An episode that you download waits under Downloads and plays without a connection. Under History you find what you have begun, at the place where you left it.",
    ],
  },
  {
    question: "Can I hear the subscribers’ episodes in another podcast app?",
    answer: [
      "Yes, with Solvane, on its own or as a joint subscription. Open Manage Account in the Menu tab, then Podcast RSS, and press Copy RSS link beside a show. Your app takes that link in place of the show’s name.",
      "The link is yours alone, and whoever has it listens in your name. Brakken opens the same episodes in this app, without a link.",
    ],
  },
  {
    question: "How do I add a private feed to Apple Podcasts?",
    answer: [
      "Copy the link here. In Apple Podcasts open the Library, then its menu with the three dots, and choose Follow a Show by URL. Paste the link there.",
    ],
  },
  {
    question: "How do I add a private feed to Pocket Casts?",
    answer: [
      "Copy the link here. In Pocket Casts paste it into the search field, where you would type the name of a show. The show appears, and you follow it as any other.",
    ],
  },
  {
    question: "How do I add a private feed to Podcast Addict?",
    answer: ["Copy the link here. In Podcast Addict press the plus sign, choose RSS feed, and paste the link there."],
  },
  {
    question: "How do I add a private feed to AntennaPod?",
    answer: [
      "Copy the link here. In AntennaPod choose Add podcast, then the entry for an RSS address, and paste it there.",
    ],
  },
  {
    question: "How do I add a private feed to Overcast?",
    answer: ["Copy the link here. In Overcast press the plus sign, then Add URL, and paste the link there."],
  },
  {
    question: "Are the full episodes on Spotify, too?",
    answer: [
      "No. Spotify takes no private feeds, so you find there only what is open to everybody. The rest plays in this app, or in one of the five above.",
    ],
  },
  {
    question: "I have Brakken. How do I get the private feeds?",
    answer: [
      [
        "By changing to Solvane: the feeds come with it. We count what is left of Brakken towards the price if you write to",
        mailLink(mail.subscriptions),
      ],
    ],
  },
  {
    question: "The sound stops when the screen goes dark. Why?",
    answer: [
      "Because the phone saves power, and takes us for something that can wait. On Android, open the phone’s own settings, find Kestoria among the apps, and allow it to use the battery without restriction. On an iPhone, switch off Low Power Mode.",
      "Episodes that you have downloaded stop less often, since they need no connection.",
    ],
  },
];
