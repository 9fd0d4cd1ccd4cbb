import { mailLink, type FaqQuestion } from "../../../components/faq/questions";
import { mail } from "../../../data/config/contacts";

export const kestoPelmarQuestions: readonly FaqQuestion[] = [
  {
    question: "I subscribe to one of the two already. How do I change to the joint subscription?",
    answer: [
      "Cancel the plan that you have, and buy the joint one when its time is over. On Android phones you find it in this app, on the subscribe page. With an iPhone, buy it on our website and log in here: it counts on every phone.",
    ],
  },
  {
    question: "How do I cancel the joint subscription?",
    answer: [
      ["Where you bought it. If that was at Pelmarine, their members’ desk ends it:", mailLink(mail.pelmarine)],
      "If it was here, open Manage Account in the Menu tab, then Active Subscriptions, and press Cancel Subscription. Both halves end together, when the time that you have paid for is over.",
    ],
  },
  {
    question: "How do I read Pelmarine with it?",
    answer: [
      "Log in on Pelmarine’s website with the e-mail address that you use here. If they don’t know the address yet, create an account with it: the subscription finds you. This app shows Kestoria’s stories alone.",
    ],
  },
  {
    question: "When does the joint subscription begin?",
    answer: [
      "Here at once, at Pelmarine within a day. They get our list of new subscribers every night, and a list has to be written before it can be read.",
    ],
  },
  {
    question: "Am I invited to the subscribers’ meet-ups of both?",
    answer: [
      "Yes. Each of us sends its own invitations, so look out for two e-mails. At the joint evenings the tea is shared and the arguments are not settled beforehand.",
    ],
  },
];
