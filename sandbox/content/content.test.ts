import { getMessageDestination } from "../../app/push/getMessageDestination";
import {
  giftSubscriptionPlans,
  kestoValdraPlans,
  studentSubscriptionPlans,
  subscriptionPlans,
} from "../../data/appConfig";
import { isRouteName } from "../../data/records/routes";
import type { CmsStoryElement } from "../../data/records/story";
import pictures from "../pictures/pictures.json";
import { collectionList } from "./collections";
import { conversations } from "./comments";
import { now } from "./desk/time";
import { sampleMessages } from "./messages";
import { campaignPlans, planGroups } from "./plans";
import { content } from ".";

const { stories, collections, authors, sections, menuGroups } = content;
const storyIds = new Set(stories.map(({ id }) => id));
const pictureKeys = new Set(Object.values(pictures).map(({ key }) => key));
const repeated = (values: readonly unknown[]) => values.filter((value, i) => values.indexOf(value) !== i);
const withParts = (element: CmsStoryElement): CmsStoryElement[] => [
  element,
  ...(element["story-elements"] ?? []).flatMap(withParts),
];

test("nothing points to what isn't there", () => {
  const missing = [
    ...Object.values(collections).flatMap(({ slug, items }) =>
      items
        .filter((item) => ("story" in item ? !storyIds.has(item.story) : !collections[item.collection]))
        .map((item) => ({ slug, item })),
    ),
    ...Object.values(menuGroups)
      .flatMap(({ items }) => items)
      .filter((item) => item["item-type"] === "section" && !collections[item["collection-slug"] ?? ""]),
    ...stories.flatMap((story) => [
      ...(story.authors ?? []).filter(({ id }) => !authors.some((author) => author.id === id)),
      ...(story.sections ?? []).filter(({ id }) => !sections.some((section) => section.id === id)),
      ...Object.keys(story["linked-stories"] ?? {}).filter((id) => !storyIds.has(id)),
    ]),
    ...stories
      .flatMap((story) => [
        story["hero-image-s3-key"],
        ...(story.cards ?? [])
          .flatMap((card) => card["story-elements"] ?? [])
          .flatMap(withParts)
          .map((element) => element["image-s3-key"]),
      ])
      .filter((key) => key !== undefined && !pictureKeys.has(key)),
  ];
  expect(missing).toEqual([]);
});

test("every entry of the menus and every message leads to a screen that there is", () => {
  const routes = Object.values(menuGroups)
    .flatMap(({ items }) => items)
    .flatMap(({ url }) => /[?&]route=(\w+)/.exec(url ?? "")?.[1] ?? []);
  expect(routes.length).toBeGreaterThan(20);
  expect(routes.filter((route) => !isRouteName(route) && route !== "ReportIssue")).toEqual([]);

  const lost = sampleMessages.filter(({ message: { data } }) => !data.customUrl && !getMessageDestination(data));
  expect(lost).toEqual([]);
});

test("ids and addresses are unique, and the address tells the edition", () => {
  const cards = stories.flatMap((story) => story.cards ?? []);
  const elements = cards.flatMap((card) => card["story-elements"] ?? []).flatMap(withParts);
  expect(repeated([...stories, ...cards, ...elements].map(({ id }) => id))).toEqual([]);
  expect(repeated(stories.map(({ slug }) => slug))).toEqual([]);
  expect(repeated(collectionList.map(({ slug }) => slug))).toEqual([]);

  const isInHindi = (text = "") => /[\u0900-\u097f]/.test(text);
  expect(
    stories.filter(({ url, headline }) => url?.includes("hindi") !== isInHindi(headline)).map(({ id }) => id),
  ).toEqual([]);
});

test("people comment on stories that have appeared", () => {
  const wrong = Object.entries(conversations).filter(([id, thread]) => {
    const appeared = now - Number(stories.find((story) => story.id === id)?.["first-published-at"]);
    return !thread.every(({ at, replies = [] }) => at < appeared && replies.every((reply) => reply.at < at));
  });
  expect(wrong.map(([id]) => id)).toEqual([]);
});

test("both editions have every form that a story can take, and everything that can stand in one", () => {
  const formsOf = (isHindi: boolean) => {
    const edition = stories.filter(({ id }) => id.startsWith("hindi-") === isHindi);
    const elements = edition.flatMap(({ cards = [] }) => cards.flatMap((card) => card["story-elements"] ?? []));
    const templates = edition.map((story) => `${story["story-template"]} ${story["bullet-type"] ?? ""}`);
    const kinds = elements.map(({ type, subtype, metadata }) => `${subtype ?? type} ${String(metadata?.type ?? "")}`);
    return [...new Set([...templates, ...kinds])].sort();
  };
  expect(formsOf(true)).toEqual(formsOf(false));
  expect(formsOf(true).length).toBeGreaterThan(30);
});

test("the platform sells what the plan cards offer, in the group that they name", () => {
  const groups = Object.values(planGroups);
  const cards = [subscriptionPlans, studentSubscriptionPlans, giftSubscriptionPlans].flatMap((catalogue) =>
    Object.values(catalogue).flat(),
  );
  const missing = cards.filter(
    ({ name, planId }) =>
      !groups.find((group) => group.name === name)?.subscription_plans.some(({ id }) => String(id) === planId),
  );
  expect(missing).toEqual([]);
  expect(campaignPlans.flat().map(({ id }) => String(id))).toEqual(kestoValdraPlans.map(({ planId }) => planId));
  expect(campaignPlans.flat().filter(({ price_cents: price }) => !price)).toEqual([]);
});
