/*
 * Puts the split paragraphs back together and looks for them among the source texts, which catches
 * link words that are missing from a text or occur twice in it.
 */
import { subscribe as english } from "../../i18n/en/subscribe";
import { subscribe as hindi } from "../../i18n/hi/subscribe";
import { subscriptionFaqItems } from "./subscriptionFaqItems";

/**
 * Applied to both sides, since splitting trims the blanks around a link.
 */
const normalizeSpaces = (text: string) => text.replace(/\s+/g, " ").trim();

test("keeps the whole text of answers that contain a link, in both languages", () => {
  const paragraphsWithLink = subscriptionFaqItems
    .flatMap(({ description = [] }) => description)
    .filter(({ subTexts }) => subTexts.some(({ onPress }) => onPress));
  const [englishTexts, hindiTexts] = [english, hindi].map((texts) => Object.values(texts).map(normalizeSpaces)) as [
    string[],
    string[],
  ];

  // Without this count, the loop below would pass with no paragraphs at all. Raise it with each
  // new paragraph that has a link.
  expect(paragraphsWithLink).toHaveLength(5);
  for (const { subTexts } of paragraphsWithLink) {
    expect(englishTexts).toContain(normalizeSpaces(subTexts.map(({ title }) => title).join(" ")));
    expect(hindiTexts).toContain(normalizeSpaces(subTexts.map(({ hindiTitle }) => hindiTitle).join(" ")));
  }
});
