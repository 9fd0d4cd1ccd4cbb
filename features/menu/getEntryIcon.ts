import type { RouteName } from "../../data/records/routes";
import type { MenuItem } from "../../data/records/site";
import { lookUp } from "../../data/utilities/lookUp";
import { parseEntryUrl } from "./parseEntryUrl";

const iconsByRoute: Partial<Record<RouteName | "ReportIssue", string>> = {
  Subscribe: "star-outline",
  GiftSubscription: "gift-outline",
  KestoValdra: "heart-plus-outline",
  KestoLegalFund: "gavel",
  KestoDiscord: "forum-outline",
  PodcastRss: "rss",
  ManageNewsletter: "email-outline",
  KestoStore: "shopping-outline",
  AboutUs: "information-outline",
  Team: "account-multiple-outline",
  Career: "briefcase-outline",
  FaqList: "help-circle-outline",
  ContactUs: "phone-outline",
  ReportIssue: "message-alert-outline",
};

/**
 * Icons of collections, by a word in their slug. The English and Hindi editions use different slugs for the same
 * subject.
 */
const iconsBySubject: readonly (readonly [RegExp, string])[] = [
  [/ground|zameen/, "map-marker-outline"],
  [/politic|rajneeti/, "bank-outline"],
  [/environment|climate/, "pine-tree-variant-outline"],
  [/economy|business|money/, "chart-line"],
  [/justice|law|court/, "scale-balance"],
  [/health|sehat/, "stethoscope"],
  [/media/, "broadcast"],
  [/culture|sanskriti/, "palette-outline"],
  [/explain/, "lightbulb-outline"],
  [/sport|khel/, "trophy-outline"],
  [/kheti|farm/, "sprout-outline"],
  [/samaj|society/, "account-multiple-outline"],
];

export function getEntryIcon(entry: MenuItem) {
  const { route } = parseEntryUrl(entry);
  const slug = entry["collection-slug"] ?? "";
  const iconName =
    entry["item-type"] === "section"
      ? (iconsBySubject.find(([pattern]) => pattern.test(slug))?.[1] ?? "newspaper-variant-outline")
      : (lookUp(iconsByRoute, route) ?? "file-document-outline");
  return `${iconName}|MaterialCommunityIcons`;
}
