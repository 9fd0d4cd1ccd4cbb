import { createEmailLink, type FaqQuestion } from "../../../components/faq/toFaqItems";
import { emails } from "../../../data/config/contacts";

export const podcastQuestions: readonly FaqQuestion[] = [
  {
    question: "How do I listen in the app?",
    answer: [
      "Open the Podcast tab, choose a show and tap play on an episode. It keeps playing while you read or when your phone is locked.",
      "Use Queue to choose what plays next. Downloads has the episodes you can play offline. History has the ones you’ve started, so you can pick up where you left off.",
    ],
  },
  {
    question: "Can I listen to subscriber-only episodes in another podcast app?",
    answer: [
      "Yes, with Solvane, on its own or as a joint subscription. Go to Menu > Manage Account > Podcast RSS and tap Copy RSS link next to a show. Then add the link in your podcast app.",
      "The link is private, so please don’t share it. With Brakken, you can listen to the same episodes in this app.",
    ],
  },
  {
    question: "How do I add a private feed to Apple Podcasts?",
    answer: [
      "Copy the RSS link in this app. In Apple Podcasts, open Library, tap the three dots and choose Follow a Show by URL. Then paste the link.",
    ],
  },
  {
    question: "How do I add a private feed to Pocket Casts?",
    answer: [
      "Copy the RSS link in this app. In Pocket Casts, paste it into the search field, then follow the show that appears.",
    ],
  },
  {
    question: "How do I add a private feed to Podcast Addict?",
    answer: [
      "Copy the RSS link in this app. In Podcast Addict, tap the plus sign, choose RSS feed and paste the link.",
    ],
  },
  {
    question: "How do I add a private feed to AntennaPod?",
    answer: [
      "Copy the RSS link in this app. In AntennaPod, choose Add podcast, then the option to add an RSS address, and paste the link.",
    ],
  },
  {
    question: "How do I add a private feed to Overcast?",
    answer: ["Copy the RSS link in this app. In Overcast, tap the plus sign, choose Add URL and paste the link."],
  },
  {
    question: "Are the full episodes on Spotify, too?",
    answer: [
      "No. Spotify doesn’t support private feeds, so it only has our free episodes. Listen to the others in this app, or in any of the five apps above.",
    ],
  },
  {
    question: "I have Brakken. How do I get the private feeds?",
    answer: [
      [
        "Switch to Solvane, which includes them. You can buy it on our website when Brakken ends. To switch now and get credit for what’s left of Brakken, write to",
        createEmailLink(emails.subscriptions),
      ],
    ],
  },
  {
    question: "Why does playback stop when my screen turns off?",
    answer: [
      "Your phone’s battery saver may be stopping the app. On Android, open your phone’s settings, find Kestoria under Apps and set battery use to Unrestricted. On iPhone, turn off Low Power Mode.",
      "Downloaded episodes are less likely to stop because they don’t need a connection.",
    ],
  },
];
