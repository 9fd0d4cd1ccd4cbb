/*
 * Builds the flat menu lists of the English and the Hindi app. Three small helpers turn a title
 * and a target into an item without an id; createMenu then numbers the items, puts a heading
 * before each group and ties the children to it. Ids follow purely from position, so inserting an
 * entry renumbers those after it in its group, and moving a group renumbers all of it.
 */
import { siteUrl } from "./site";

interface MenuEntry {
  id: number;
  title: string;
  "item-type": "section" | "link" | "placeholder";
  "collection-slug"?: string;
  url?: string;
  "parent-id"?: number;
}

/**
 * The id and the parent are left out because they depend on the position, which only createMenu
 * knows.
 */
type MenuItem = Omit<MenuEntry, "id" | "parent-id">;

const linkToSection = (title: string, slug: string): MenuItem => ({
  title,
  "item-type": "section",
  "collection-slug": slug,
});
/**
 * The params are appended straight after the route, so they have to start with an ampersand, as in
 * /app?route=KestoDiscord&isSubscriberOnly=true.
 */
const linkToScreen = (title: string, route: string, params = ""): MenuItem => ({
  title,
  "item-type": "link",
  url: `${siteUrl}/app?route=${route}${params}`,
});
/**
 * The slash is added here, so the path starts without one. It may bring its own query string.
 */
const linkToPage = (title: string, path: string): MenuItem => ({
  title,
  "item-type": "link",
  url: `${siteUrl}/${path}`,
});

/** Creates a flat list, as the service sends it. Children refer to their heading by `parent-id`. */
function createMenu(firstId: number, groups: Readonly<Record<string, readonly MenuItem[]>>) {
  const items = Object.entries(groups).flatMap(([title, children], group): MenuEntry[] => {
    // Each group has a block of 100 ids: with a firstId of 1000, the second heading gets 1100 and
    // its third child 1103. A hundredth child would take the id of the next heading, and an
    // eleventh group in the first menu would reach 2000, where the Hindi menu starts.
    const id = firstId + group * 100;
    // The heading comes directly before its children and has no parent itself. Adding 1 to the
    // index keeps the first child off the heading's id.
    return [
      { id, title, "item-type": "placeholder" },
      ...children.map((child, i) => ({ ...child, id: id + i + 1, "parent-id": id })),
    ];
  });
  return { items };
}

export const menuGroups = {
  "mobile-app-menu": createMenu(1000, {
    Read: [
      linkToSection("Ground Reports", "ground-reports"),
      linkToSection("Politics", "politics"),
      linkToSection("Environment", "environment"),
      linkToSection("Work & Money", "economy"),
      linkToSection("Justice", "justice"),
      linkToSection("Health", "health"),
      linkToSection("Media", "media"),
      linkToSection("Culture", "culture"),
      linkToSection("Explained", "explained"),
      linkToSection("Sport", "sport"),
    ],
    "Take part": [
      linkToScreen("Subscribe", "Subscribe"),
      linkToScreen("Gift a subscription", "GiftSubscription"),
      linkToScreen("Fund a story", "KestoValdra"),
      linkToScreen("Legal fund", "KestoLegalFund"),
      linkToScreen("Readers’ community", "KestoDiscord", "&isSubscriberOnly=true"),
      linkToScreen("Private podcast feed", "PodcastRss", "&isSubscriberOnly=true"),
      linkToScreen("Newsletters", "ManageNewsletter"),
      linkToPage("Tell us what to report", "forms/what-to-report"),
      linkToPage("Newsroom evenings", "newsroom-evenings?isSubscriberOnly=true"),
      linkToScreen("Shop", "KestoStore"),
    ],
    "About us": [
      linkToScreen("Who we are", "AboutUs"),
      linkToScreen("The team", "Team"),
      linkToScreen("Work with us", "Career"),
      linkToPage("How we are funded", "how-we-are-funded"),
    ],
    Help: [
      linkToScreen("Questions and answers", "FaqList"),
      linkToScreen("Contact us", "ContactUs"),
      linkToScreen("Report a problem", "ReportIssue"),
    ],
  }),
  "mobile-app-hindi-menu": createMenu(2000, {
    पढ़ें: [
      linkToSection("जमीन से", "hindi-zameen-se"),
      linkToSection("राजनीति", "hindi-rajneeti"),
      linkToSection("खेती-किसानी", "hindi-kheti-kisani"),
      linkToSection("समाज", "hindi-samaj"),
      linkToSection("सेहत", "hindi-sehat"),
      linkToSection("संस्कृति", "hindi-sanskriti"),
    ],
    "साथ दें": [
      linkToScreen("सब्सक्राइब करें", "Subscribe"),
      linkToScreen("सब्सक्रिप्शन गिफ्ट करें", "GiftSubscription"),
      linkToScreen("एक रिपोर्ट का खर्च उठाएं", "KestoValdra"),
      linkToScreen("लीगल फंड", "KestoLegalFund"),
      linkToScreen("पाठकों की चौपाल", "KestoDiscord", "&isSubscriberOnly=true"),
      linkToScreen("न्यूज़लेटर", "ManageNewsletter"),
      linkToScreen("स्टोर", "KestoStore"),
    ],
    "हमारे बारे में": [
      linkToScreen("हम कौन हैं", "AboutUs"),
      linkToScreen("हमारी टीम", "Team"),
      linkToPage("हमारा खर्च कौन उठाता है", "hindi/hamara-kharch"),
    ],
    मदद: [
      linkToScreen("सवाल-जवाब", "FaqList"),
      linkToScreen("संपर्क करें", "ContactUs"),
      linkToScreen("गड़बड़ी बताएं", "ReportIssue"),
    ],
  }),
};
