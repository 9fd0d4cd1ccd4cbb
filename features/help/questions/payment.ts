import { createEmailLink, type FaqQuestion } from "../../../components/faq/toFaqItems";
import { emails } from "../../../data/config/contacts";

export const paymentQuestions: readonly FaqQuestion[] = [
  {
    question: "How can I pay?",
    answer: [
      "You can pay by card, with PayPal, or by UPI, net banking, wallet or RuPay card. The payment screen shows the price and whether the plan renews automatically.",
      "With a card or PayPal, your subscription renews until you cancel it. Every other method is a one-time payment.",
    ],
  },
  {
    question: "Can I pay from outside India?",
    answer: [
      "Yes, by card in rupees or with PayPal in US dollars. If you pay by card, your bank sets the exchange rate and may charge a fee.",
    ],
  },
  {
    question: "Can I pay by UPI?",
    answer: [
      "Yes. Under Payment method, choose “UPI, net banking, wallet or RuPay card”, then confirm the payment in your UPI app. We check your payment when you come back. UPI payments don’t renew, so we’ll remind you before your subscription ends.",
    ],
  },
  {
    question: "How do I switch from monthly to annual payments?",
    answer: [
      "Cancel your monthly plan, then buy the annual one when the month ends. You can’t buy a second plan while the first still renews, so you never pay twice.",
    ],
  },
  {
    question: "Can I sponsor a student with PayPal?",
    answer: [
      [
        "No, you can only sponsor students by card. If you can’t pay by card, email us and we’ll find another way:",
        createEmailLink(emails.subscriptions),
      ],
    ],
  },
  {
    question: "I’ve gifted a subscription. What happens next?",
    answer: [
      "We email the person you’re gifting it to. They log in with that email address and can start reading. They don’t need an account beforehand. After you pay, the screen shows where we sent the email.",
      [
        "If nothing arrives within an hour, there may be a typo in the address. Write to us and we’ll send the gift again:",
        createEmailLink(emails.subscriptions),
      ],
    ],
  },
  {
    question: "Can I pay from a wallet?",
    answer: [
      "Yes. Under Payment method, choose “UPI, net banking, wallet or RuPay card”. The payment page shows which wallets are accepted. Make sure your wallet has enough money. If a payment fails, the wallet refunds you, and how long that takes depends on the wallet.",
    ],
  },
];
