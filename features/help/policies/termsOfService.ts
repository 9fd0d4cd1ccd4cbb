/**
 * SAMPLE TEXT. It agrees with how this app sells, cancels and returns, but no lawyer has read it: the outlet's own must
 * replace it before a release, together with what the answers in the help say of refunds.
 */
import { mail, web } from "../../../data/config/contacts";
import { document, heading, text, type Policy } from "./blocks";

/** Ends what is said of both kinds of subscriptions. */
const otherRefunds = text("Any other refund is for us to decide, case by case.");

export const termsOfService: Policy = {
  title: "What this is, and between whom",
  blocks: [
    text(
      "These are the terms on which Kestoria Media Private Limited (“Kestoria”, “we”) offers this app, its stories, its podcasts and everything else in it. Whoever uses the app (“you”) agrees to them.",
    ),
    text(
      "They are an agreement under Indian law. We have tried to write it so that you can read it, and where a sentence can be read in two ways, the way that is better for you counts.",
    ),
    text("What becomes of your data stands in our\u00a0", {
      words: "privacy policy here",
      look: "bold",
      to: { route: "Privacy" },
    }),

    heading("Who may use the app:"),
    text(
      "Everybody may read. To open an account or buy something you must be 18, or have a parent who agrees. An account is for one person, and a subscription for one reader, on as many phones as that reader has.",
    ),

    heading("Your account:"),
    text(
      "Give us an e-mail address that is yours, and keep your password to yourself. What happens under your account counts as done by you, until you tell us that somebody else has got in.",
    ),
    text(
      "We close an account if it is used to copy stories in bulk, to cheat with payments, or to threaten people. Before we do, we write to you and say why, unless that would put somebody in danger.",
    ),

    heading("What you write:"),
    text(
      "Your comments, letters and pictures stay yours. By posting them you allow us to show them in the app and on the website, and to quote from them. You can delete a comment whenever you like.",
    ),
    text(
      "Post nothing that isn’t yours, that the law forbids, or that lays somebody else’s private life open. What others report, a person looks at. We remove what breaks these rules, and leave what merely contradicts us.",
    ),

    heading("Links to other websites:"),
    text(
      "Stories lead to pages that others have made, and show posts, films and charts of theirs. We link to them because they belong to the story, not because we agree with them, and can’t answer for what they become later.",
    ),

    heading("Your licence to use the app:"),
    text(
      "You may use the app on your own phones, read and hear what is in it, quote from it, and share its links. That is what they are for.",
    ),
    text(
      "You may not sell our stories, publish them whole, or have machines copy them in bulk. If you want to reprint a story, ask: we often say yes, and to schools nearly always.",
    ),

    heading("Projects that readers fund:"),
    text(
      "With Kesto Valdra, our membership programme, you contribute to a reporting project that we have announced. The money pays for that project. It buys no say in what we find out. If a project can’t be done, we tell its funders why and return what hasn’t been spent, or put it into another project, as each of them prefers.",
    ),

    heading("What we can’t promise:"),
    text(
      "We check what we publish, and correct it in public when it is wrong. Still, a story is no advice: don’t treat an illness, buy a share or go to court on the strength of one. We also can’t promise that the app works at every hour and on every phone.",
    ),

    heading("What we answer for:"),
    text(
      "If we harm you on purpose or by gross carelessness, we answer for all of it. Otherwise we answer for no more than you have paid us in the twelve months before. Rights that the law gives you as a buyer remain, whatever stands here.",
    ),

    heading("PAYMENT POLICY"),
    text("This part is about money: what you buy, how you pay, and when you get it back."),

    heading("1. GENERAL TERMS OF SALE"),
    heading("1.1. Digital products"),
    text(
      "A subscription opens what is locked in the app and on the website, for as long as you have paid. What else belongs to a plan stands beside it before you buy.",
    ),
    text("The plans that you can buy in this app, and their prices, stand\u00a0", {
      words: "here",
      to: { route: "Subscribe" },
    }),
    text(
      "On Android phones the app sells joint subscriptions, on iPhones none. All other plans are sold on our website. Wherever you buy, your subscription counts on every phone on which you log in.",
    ),

    heading("1.2. Processing and payment"),
    text("Payments go through payment services, whose pages open as you pay. Your card’s number stays with them."),
    text(
      "We have an agreement as soon as your payment has arrived. The locks open at once. If your payment is late, they open when it comes.",
    ),
    text(
      "If you have paid and we can’t give you what you have bought, the app names your payment and our address. Then a person settles it, and you lose nothing.",
    ),

    heading("1.3. Pricing"),
    text("You pay the price that the payment screen shows before you press the button, taxes included."),
    text("Prices on the website and in the app can differ. The one that you are shown counts."),
    text("We may change our prices. A subscription that you have paid for keeps its price to its end."),
    text(
      "If one that renews by itself is to cost more, we write to you at least 30 days before. If you don’t want to pay that, cancel it.",
    ),
    text("Students pay half for a year of Brakken, once the student service has told us that they are students."),

    heading("1.4. Billing"),
    heading("1.4.1. Digital subscriptions"),
    text(
      "Paid by card or with PayPal, a subscription renews by itself at the end of each period, at the same price, until you cancel it.",
    ),
    text("Paid in another way, by UPI for example, it runs once and ends by itself."),
    text("Gifts, student subscriptions and contributions to projects are paid once."),
    heading("1.4.2. Currency"),
    text(
      "We charge in Indian rupees, and with PayPal in US dollars. What your bank adds to that, we neither know nor get.",
    ),

    heading("1.5. Unpaid charges"),
    text(
      "If a renewal can’t be charged, we try again over some days, and tell you. If it still fails, the subscription ends. You then owe us nothing.",
    ),

    heading("1.6. Promotions"),
    text(
      "An offer holds for the time and the people that it names, once for each reader. Two of them can’t be joined.",
    ),

    heading("2. CANCELLATION AND REFUND POLICY"),
    heading("2.1. Digital subscriptions"),
    text(
      `You can cancel at any time: in the Menu tab under Manage Account and Active Subscriptions, or by e-mail to ${mail.subscriptions}. You keep everything until the period that you have paid for ends. What was charged twice or by mistake, we return in full, whatever the plan.`,
    ),
    heading("Monthly subscriptions"),
    text("Cancel before the day on which the month renews, and nothing more is charged."),
    text("For a month that has begun, we return nothing."),
    otherRefunds,
    heading("Annual subscriptions"),
    text(
      "If you write to us within seven days of paying, we return the whole price, and the subscription ends at once.",
    ),
    text(
      "After that it runs to the end of the year that you have paid for, and doesn’t renew once you have cancelled it.",
    ),
    otherRefunds,
    heading("Changes to content or access"),
    text(
      "Shows end, columns pause, and authors go to sea. That is no reason for a refund. If we close the app or take away a benefit for which you have paid, we return the part that you could no longer use.",
    ),
    heading("Since when the payment policy applies"),
    text("The payment policy applies from September 2023."),
    heading("Changes to these terms or to the services"),
    text(
      "If we change these terms, we say so in the app 30 days before, and name what is different. Whoever disagrees can cancel and gets back what is left of the time paid for.",
    ),
    text("These terms of service apply from September 2023."),
    heading("Notices to investors"),
    document("Notice to AGM FY 2018-19", web.meeting2019),
    document("Notice to AGM FY 2017-18", web.meeting2018),
    document("MGT 9", web.returns),
    document("MGT 9 FY 2020-21", web.returns2021),
  ],
};
