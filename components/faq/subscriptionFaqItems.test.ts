import { subscribe as english } from "../../i18n/en/subscribe";
import { subscribe as hindi } from "../../i18n/hi/subscribe";
import { subscriptionFaqItems } from "./subscriptionFaqItems";

const plain = (text: string) => text.replace(/\s+/g, " ").trim();

test("an answer with a link says in both languages what it said without", () => {
  const linked = subscriptionFaqItems
    .flatMap(({ description = [] }) => description)
    .filter(({ subTexts }) => subTexts.some(({ onPress }) => onPress));
  const [inEnglish, inHindi] = [english, hindi].map((texts) => Object.values(texts).map(plain)) as [string[], string[]];

  expect(linked).toHaveLength(5);
  for (const { subTexts } of linked) {
    expect(inEnglish).toContain(plain(subTexts.map(({ title }) => title).join(" ")));
    expect(inHindi).toContain(plain(subTexts.map(({ hindiTitle }) => hindiTitle).join(" ")));
  }
});
