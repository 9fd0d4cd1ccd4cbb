import { link, mailLink, type FaqQuestion } from "../../../components/faq/questions";
import { mail, web } from "../../../data/config/contacts";

export const loginQuestions: readonly FaqQuestion[] = [
  {
    question: "How do I sign up, and how do I get past the paywall?",
    answer: [
      [
        "Open the Menu tab and press Sign in/Create account. An e-mail address is enough, or your Google, Facebook or Apple account. What is locked opens with a subscription; you find all of it on",
        link("the subscribers’ page", {
          route: "CollectionDetail",
          params: { slugName: "Subscriber Only", slug: "subscriber-only" },
        }),
      ],
      "Subscribe with the account that you read with. The locks then open by themselves, on every phone on which you log in.",
    ],
  },
  {
    question: "Where do I see whether my subscription is running?",
    answer: [
      [
        "In your",
        link("subscription history", { route: "SubscriptionHistory" }),
        "where every plan that you hold or have held says until when it runs. You also find it in the Menu tab, under Manage Account.",
      ],
    ],
  },
  {
    question: "I have paid once. How do I extend my subscription?",
    answer: [
      "Buy the next one whenever you like. It begins on the day on which the present one ends, so you lose nothing by being early, and nothing but a few days’ reading by being late.",
    ],
  },
  {
    question: "I have forgotten my password, or whether I ever had one. How do I log in?",
    answer: [
      "Enter your e-mail address at the login and press Forgot Password: we send you a code for a new one. If you first came with Google, Facebook or Apple, press that button again. You have no password then, and need none.",
      ["If neither helps, write from the address that you pay with to", mailLink(mail.subscriptions)],
    ],
  },
  {
    question: "How do I cancel?",
    answer: [
      "In the Menu tab, under Manage Account and Active Subscriptions: press Cancel Subscription under your plan. It doesn’t renew any more, and you read on until the time that you have paid for is over.",
      "Deleting the app cancels nothing. If you want to delete your account, cancel first: afterwards you can’t log in to do it.",
    ],
  },
  {
    question: "Can I pay without giving you my phone number?",
    answer: [
      "Yes. We know you by your e-mail address, and a phone number is never needed to log in. A payment service may ask for one of its own accord, to confirm a payment by UPI for example. That is between the two of you.",
    ],
  },
  {
    question: "How do I change my password?",
    answer: [
      "Log out, enter your e-mail address at the login, and press Forgot Password. With the code from our e-mail you set a new one, of eight characters or more.",
    ],
  },
  {
    question: "The code for my login doesn’t arrive. What now?",
    answer: [
      [
        "Look into the folder for spam first: five digits in a short e-mail look suspicious to many a filter. Then ask for a new code, because only the last one counts. If none comes within ten minutes, write to",
        mailLink(mail.subscriptions),
      ],
    ],
  },
  {
    question: "I subscribe, and still meet the paywall. Why?",
    answer: [
      "Most likely you are logged in with another address than the one that you paid with. Look under Manage Account in the Menu tab. If your plan isn’t in the subscription history there, log out, and log in with the other address.",
      [
        "A payment of the last few minutes may still be on its way. If it is older than an hour, send us the payment’s number at",
        mailLink(mail.subscriptions),
      ],
    ],
  },
  {
    question: "Are the video interviews behind the paywall, too?",
    answer: [
      "Some are, like some of our reports and episodes. Everybody can see who is asked and about what. The interview itself opens with any subscription, in the app and on the website.",
    ],
  },
  {
    question: "Is there a group for subscribers on Facebook?",
    answer: [
      [
        "Yes. Ask to join",
        link("the subscribers’ group", { url: web.facebookGroup }),
        "and give the e-mail address of your subscription when it asks. A person checks it, on weekdays.",
      ],
    ],
  },
  {
    question: "How do I change from Brakken to Solvane?",
    answer: [
      "Cancel Brakken, and buy Solvane on our website when your time is over. Nothing is lost, and nothing is paid twice.",
      "You want the private podcast feeds today? We can change the plan for you and count what is left of Brakken towards it.",
      ["For that, write to", mailLink(mail.subscriptions)],
    ],
  },
];
