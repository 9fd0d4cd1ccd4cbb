import { siteUrl } from "./site";

interface MenuEntry {
  id: number;
  title: string;
  "item-type": "section" | "link" | "placeholder";
  "collection-slug"?: string;
  url?: string;
  "parent-id"?: number;
}

type Child = Omit<MenuEntry, "id" | "parent-id">;

const section = (title: string, slug: string): Child => ({ title, "item-type": "section", "collection-slug": slug });
const screen = (title: string, route: string, keys = ""): Child => ({
  title,
  "item-type": "link",
  url: `${siteUrl}/app?route=${route}${keys}`,
});
const page = (title: string, path: string): Child => ({ title, "item-type": "link", url: `${siteUrl}/${path}` });

/** Creates a flat list, as the service sends it. Children refer to their heading by `parent-id`. */
function menu(firstId: number, groups: Readonly<Record<string, readonly Child[]>>) {
  const items = Object.entries(groups).flatMap(([title, children], group): MenuEntry[] => {
    const id = firstId + group * 100;
    return [
      { id, title, "item-type": "placeholder" },
      ...children.map((child, i) => ({ ...child, id: id + i + 1, "parent-id": id })),
    ];
  });
  return { items };
}

export const menuGroups = {
  "mobile-app-menu": menu(1000, {
    Read: [
      section("Ground Reports", "ground-reports"),
      section("Politics", "politics"),
      section("Environment", "environment"),
      section("Work & Money", "economy"),
      section("Justice", "justice"),
      section("Health", "health"),
      section("Media", "media"),
      section("Culture", "culture"),
      section("Explained", "explained"),
      section("Sport", "sport"),
    ],
    "Take part": [
      screen("Subscribe", "Subscribe"),
      screen("Gift a subscription", "GiftSubscription"),
      screen("Fund a story", "KestoValdra"),
      screen("Legal fund", "KestoLegalFund"),
      screen("Readers’ community", "KestoDiscord", "&isSubscriberOnly=true"),
      screen("Private podcast feed", "PodcastRss", "&isSubscriberOnly=true"),
      screen("Newsletters", "ManageNewsletter"),
      page("Tell us what to report", "forms/what-to-report"),
      page("Newsroom evenings", "newsroom-evenings?isSubscriberOnly=true"),
      screen("Shop", "KestoStore"),
    ],
    "About us": [
      screen("Who we are", "AboutUs"),
      screen("The team", "Team"),
      screen("Work with us", "Career"),
      page("How we are funded", "how-we-are-funded"),
    ],
    Help: [
      screen("Questions and answers", "FaqList"),
      screen("Contact us", "ContactUs"),
      screen("Report a problem", "ReportIssue"),
    ],
  }),
  "mobile-app-hindi-menu": menu(2000, {
    पढ़ें: [
      section("जमीन से", "hindi-zameen-se"),
      section("राजनीति", "hindi-rajneeti"),
      section("खेती-किसानी", "hindi-kheti-kisani"),
      section("समाज", "hindi-samaj"),
      section("सेहत", "hindi-sehat"),
      section("संस्कृति", "hindi-sanskriti"),
    ],
    "साथ दें": [
      screen("सब्सक्राइब करें", "Subscribe"),
      screen("सब्सक्रिप्शन गिफ्ट करें", "GiftSubscription"),
      screen("एक रिपोर्ट का खर्च उठाएं", "KestoValdra"),
      screen("लीगल फंड", "KestoLegalFund"),
      screen("पाठकों की चौपाल", "KestoDiscord", "&isSubscriberOnly=true"),
      screen("न्यूज़लेटर", "ManageNewsletter"),
      screen("स्टोर", "KestoStore"),
    ],
    "हमारे बारे में": [
      screen("हम कौन हैं", "AboutUs"),
      screen("हमारी टीम", "Team"),
      page("हमारा खर्च कौन उठाता है", "hindi/hamara-kharch"),
    ],
    मदद: [screen("सवाल-जवाब", "FaqList"), screen("संपर्क करें", "ContactUs"), screen("गड़बड़ी बताएं", "ReportIssue")],
  }),
};
