import { mailLink, type FaqQuestion } from "../../../components/faq/questions";
import { mail } from "../../../data/config/contacts";

export const paymentQuestions: readonly FaqQuestion[] = [
  {
    question: "How can I pay?",
    answer: [
      "By card, by UPI, net banking, wallet or RuPay card, or with PayPal. The payment screen shows all three ways, the price, and whether the plan renews by itself.",
      "Cards and PayPal make a subscription that renews until you cancel it. The second way pays once.",
    ],
  },
  {
    question: "Can I pay from outside India?",
    answer: [
      "Yes, by card in rupees or with PayPal in US dollars. Your bank chooses the rate for a card, and may add a fee that we never see.",
    ],
  },
  {
    question: "Can I pay by UPI?",
    answer: [
      "Yes. Choose the second payment method, and confirm the payment in your UPI app. You can leave this app meanwhile: it asks after your payment when you come back. A payment by UPI doesn’t renew, so we remind you before the time is over.",
    ],
  },
  {
    question: "How do I change from paying by the month to paying by the year?",
    answer: [
      "Cancel the monthly plan, and buy the yearly one when the month is over. While a plan renews by itself we sell you no second one, so that nobody pays for the same stories twice.",
    ],
  },
  {
    question: "Can I sponsor a student with PayPal?",
    answer: [
      [
        "No, sponsorships are paid by card. If a card is no way for you, we find another one by e-mail:",
        mailLink(mail.subscriptions),
      ],
    ],
  },
  {
    question: "I have given a subscription away. Who hears of it?",
    answer: [
      "You both do. The person whom you named gets an e-mail, logs in with that address, and reads. They needn’t have an account beforehand. You are told on the screen, right after paying, where the e-mail has gone.",
      [
        "Nothing there after an hour? Perhaps a letter is missing in the address. We correct it, and send the gift again:",
        mailLink(mail.subscriptions),
      ],
    ],
  },
  {
    question: "Can I pay from a wallet?",
    answer: [
      "Yes, with the second payment method, which lists the wallets that it takes. The money has to be in the wallet first. If a payment fails half-way, it goes back there, and how fast is up to the wallet.",
    ],
  },
];
