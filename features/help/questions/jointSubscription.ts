import { createEmailLink, type FaqQuestion } from "../../../components/faq/toFaqItems";
import { emails } from "../../../data/config/contacts";

/** Questions about the joint subscription, with which users subscribe to both Kestoria and Pelmarine. */
export const jointSubscriptionQuestions: readonly FaqQuestion[] = [
  {
    question: "I already subscribe to one of the two. How do I switch to the joint subscription?",
    answer: [
      "Cancel your current plan, then buy the joint one when it ends. On Android, you can buy it on this app’s subscribe page. On iPhone, buy it on our website, then log in here. It works on all your phones.",
    ],
  },
  {
    question: "How do I cancel the joint subscription?",
    answer: [
      [
        "Cancel it where you bought it. If you bought it from Pelmarine, write to their members’ desk:",
        createEmailLink(emails.pelmarine),
      ],
      "If you bought it from us, go to Menu > Manage Account > Active Subscriptions and tap Cancel Subscription. You keep access to both until the end of the period you’ve paid for.",
    ],
  },
  {
    question: "How do I read Pelmarine with it?",
    answer: [
      "Log in on Pelmarine’s website with the email address you use here. If you don’t have an account there, create one with the same address and your subscription will be linked to it. This app only has Kestoria’s stories.",
    ],
  },
  {
    question: "When does the joint subscription start?",
    answer: [
      "Right away on Kestoria, and within a day on Pelmarine. We send them our list of new subscribers every night.",
    ],
  },
  {
    question: "Am I invited to both outlets’ subscriber meet-ups?",
    answer: ["Yes. Each of us sends its own invitations, so look out for two emails. We also hold joint evenings."],
  },
];
