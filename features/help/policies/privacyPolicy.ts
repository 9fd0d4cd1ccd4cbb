/**
 * SAMPLE TEXT. It tells truly what this app does, but no lawyer has read it: the outlet's own must replace it before a
 * release.
 */
import { mail } from "../../../data/config/contacts";
import { bold, bullet, heading, indented, italic, text, writeTo, type Policy } from "./blocks";

const company = "Kestoria Media Private Limited";

export const privacyPolicy: Policy = {
  title: "Privacy Policy",
  dateLine: "Last updated on September 9, 2023",
  blocks: [
    text(
      "This page tells what the app of ",
      italic("Kestoria"),
      " learns about you, whom it tells, and how you end that.",
    ),
    text(
      "You can read ",
      italic("Kestoria"),
      " without an account and without giving a name. Much of what follows begins only when you log in.",
    ),
    text("Responsible for your data is ", bold(company), ", a company in New Delhi. Below it is called “we”."),
    text("We sell no data, and we carry no advertising. So nobody pays us for knowing you."),
    text(
      "Some of the work is done by services that ",
      bold(company),
      " pays: they keep our stories, send our e-mails, or count how often a page is opened. They may use your data for that work alone.",
    ),
    text(bold(company), " answers for what these services do with it, as for what we do ourselves."),
    text(
      "If you don’t agree with something here, tell us. If we can’t settle it, leave it out: most of the app works without it.",
    ),

    heading("1. What we collect"),
    text("How much we know depends on what you do in the app:"),
    text(
      "a.) Your account: your name, your e-mail address, and a password that we can’t read. If you log in with Google, Facebook or Apple, that company gives us your name and address, and no password.",
    ),
    text("b.) What you add to it yourself:"),
    text("- your picture, your phone number and your addresses for deliveries, if you enter them;"),
    text("- your comments, with the pictures in them, the authors and shows that you follow, and what you save."),
    text("c.) What you buy: the plan or the goods, the price, the day, and the payment’s number."),
    text("- The number of your card stays with the payment service. We never see it."),
    text(
      "d.) What you read and hear: which stories and episodes you open, how far an episode has played, and the words that you search for.",
    ),
    text(
      "e.) How you use the app: the screens that you open, your language, text size and colours, and whether a screen reader is on.",
    ),
    text(
      "f.) Your phone: its model and system, the version of the app, the address that every connection has, and, if you allow messages, the sign by which they find it.",
    ),

    heading("2. Where it comes from"),
    bullet("From you: you type it, press it or upload it."),
    bullet("From your phone, which the app asks for its model, its language and its settings for reading."),
    bullet(
      "From others, when you ask them to tell us: the company with which you log in, the payment service, or the service that knows students.",
    ),

    heading("3. What we use it for"),
    text("We use your data for nine things, and for no tenth one:"),
    text("1) To let you in, and to keep you logged in on this phone."),
    text("2) To open what your subscription pays for."),
    text("3) To take payments, return them, and send what you have ordered."),
    text("4) To have your saved stories, your queue and your settings on every phone that you use."),
    text("5) To show your comments under your name, and to deal with those that others report."),
    text("6) To send newsletters and messages that you have asked for."),
    text("7) To count what is read, heard and left half-way, so that we notice when we bore you."),
    text("8) To find out why the app has failed."),
    text("9) To keep the accounts that the law demands."),

    heading("4. What allows us to"),
    text("The law wants a reason for each use. Ours are these:"),
    text(
      "1) Our agreement with you. Without your address there is no account, and without your payment no subscription.",
    ),
    text("2) The law itself, which has us keep invoices."),
    text("3) Your consent, which the phone or the app asks for before"),
    bullet("it uses the microphone, the camera or your pictures;"),
    bullet("we send you messages and newsletters."),
    text(
      "You can take your consent back at any time: in the settings of your phone, under Manage Newsletters in the app’s settings, or by e-mail to",
    ),
    writeTo(mail.general),

    heading("5. How you have your data deleted"),
    indented("You can have your account deleted, and with it what we know of you, in two ways."),
    indented("By e-mail:"),
    text("Write, from the address of your account, to"),
    writeTo(mail.subscriptions),
    indented(
      "Use the subject “Delete my account”, and give your name and, if you have one, the phone number of the account. We need nothing else.",
    ),
    indented("In the app:"),
    indented("Open the Menu tab, then Manage Account, press Delete Account, and confirm it."),
    indented(
      "Either way it takes 48 to 72 hours, and can’t be undone. Your profile, your follows and your saved stories go.",
    ),
    indented("Cancel a subscription that renews by itself before you do this: afterwards you can’t log in to do it."),
    indented(
      "Invoices stay for as long as the law demands, apart from everything else and read by nobody but the accountants.",
    ),

    heading("6. Whom we tell"),
    text("We tell nobody who wants to sell you something. There are two kinds of exceptions."),
    text("1) Services that work for us."),
    text("Each of them gets what it needs for its own part, and mostly no name:"),
    text(
      "a. Those that keep stories, pictures, sound and accounts, and the index that finds your search words. They see what you ask for.",
    ),
    text(
      "b. Those that take payments, make subscriptions, run the shop and deliver parcels. They see what you buy and where it goes.",
    ),
    text(
      "c. Those that send e-mails and messages. They know your name, your address, your phone number if you gave one, until when you subscribe, and which stories you open.",
    ),
    text(
      "d. Those that count visits and collect reports of failures. They know which screens were opened and what went wrong, and never your password or the key to a story that was given to you.",
    ),
    text("Log out, and from then on your name goes to none of them."),
    text("2) Others, when something compels us, or when you do."),
    text("That happens in these cases:"),
    text(
      "- A court or an authority demands it in writing, and our lawyer finds that it may. We tell you, unless that is forbidden.",
    ),
    text("- You post a comment: whoever opens the story can read it."),
    text(
      "- You open a post, a film or a chart of another site within a story: that site sees your visit as if you had gone there.",
    ),
    text("- The company is sold or merged. Then you hear of it first, in time to delete your account."),

    heading("7. Data that leaves India"),
    text("Some of these services keep their computers in other countries, mostly in Europe and the United States."),
    text(
      "They have agreed in writing to treat your data there as they must here. Ask us for the list: it has one page.",
    ),

    heading("8. Cookies, and what does their work"),
    text("A cookie is a short text by which a service knows you again. The app keeps one: the key to your login."),
    text("It lies in the safe storage of your phone. It goes to our own services alone, and is gone when you log out."),
    text(
      "Besides, the app notes on the phone what you have set, saved and read last, so that it opens quickly and works without a connection.",
    ),
    text("Our website, and the pages of it that the app shows, use more. There are four kinds:"),
    text("- Needed ones: they keep you logged in, and your cart full."),
    text("- Helpful ones: they remember the language and the size of the letters."),
    text("- Counting ones: they tell us how many people have read a page, and not who."),
    text("- Strangers’ ones: films, posts and charts in a story bring them along from their own sites."),
    text("In a browser you can refuse all of them. Without the needed ones, you log in anew each time."),
    text(
      "The app has no switch for the counting. Logged out, you are counted without a name; the only way not to be counted at all is not to use it, and we would be sorry.",
    ),

    heading("9. How we keep it safe"),
    text(
      "Everything travels encrypted, and the key to your login lies where the phone keeps its secrets. In the newsroom, only those see an account who need it to help you. Nobody can promise that nothing will ever be stolen. If it happens, we tell you within 72 hours what is gone, and not in the small print.",
    ),

    heading("10. How long we keep it"),
    text(
      "What belongs to your account, we keep as long as the account. Reports of failures go after 90 days, and counts that hold your account’s number after two years. Invoices stay for eight years, as the law demands.",
    ),

    heading("11. Children"),
    text(
      "The app is made for people of 18 years and more. Whoever is younger needs a parent’s consent to open an account. If your child has one that you didn’t know of, we delete it. Write to",
    ),
    writeTo(mail.general),

    heading("12. Links to other websites"),
    text(
      "Our stories link to pages that aren’t ours. What those do with your data, they have to tell you themselves. We have read few of their policies to the end, and don’t recommend it after dark.",
    ),

    heading("13. Questions"),
    text("A person answers them, usually within two working days. Write to"),
    writeTo(mail.general),

    heading("14. When this page changes"),
    text(
      "The date at the top then changes with it. If we want to collect more than before, or tell somebody new, the app says so before it begins, and not afterwards.",
    ),

    heading("15. Your rights"),
    text(
      "You can ask what we know of you, and get a copy. You can have it corrected or deleted, take your data elsewhere, object to a use, and name somebody who does all that for you when you can’t.",
    ),
    text(
      "It costs nothing, and we answer within 30 days. If our answer doesn’t satisfy you, you can complain to the data protection authority. To begin, write to",
    ),
    writeTo(mail.general),

    heading("16. Since when this applies"),
    text("This policy applies from September 2023."),
  ],
};
