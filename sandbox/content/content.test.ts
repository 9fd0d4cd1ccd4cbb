/*
 * Checks the finished sandbox content as a whole, because its parts refer to each other by plain
 * strings that the compiler can't verify. The tests share lookup sets and helpers that are built
 * once from the content. Most of them collect the offending items in a list and expect it to be
 * empty, so that a failure prints every culprit at once. None of them changes the content, so
 * their order doesn't matter.
 */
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
import { sandboxStartTime } from "./builders/time";
import { collectionList } from "./collections";
import { conversations } from "./comments";
import { sampleMessages } from "./messages";
import { campaignPlans, planGroups } from "./plans";
import { content } from ".";

const { stories, collections, authors, sections, menuGroups } = content;
const storyIds = new Set(stories.map(({ id }) => id));
const pictureKeys = new Set(Object.values(pictures).map(({ key }) => key));
/**
 * Keeps the second and later occurrences of a value: ["a", "b", "a"] gives ["a"].
 */
const findDuplicates = (values: readonly unknown[]) => values.filter((value, i) => values.indexOf(value) !== i);
/**
 * Returns the element followed by its descendants at any depth, so that the pictures inside a
 * gallery and the ids of its parts are checked too.
 */
const flattenElement = (element: CmsStoryElement): CmsStoryElement[] => [
  element,
  ...(element["story-elements"] ?? []).flatMap(flattenElement),
];

test("contains no broken references", () => {
  // Mixes items of different shapes: collection entries with the slug of their collection, menu
  // items, authors, sections, story ids and picture keys. Elements without a picture give
  // undefined, which is filtered out before the keys are compared.
  const missingItems = [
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
          .flatMap(flattenElement)
          .map((element) => element["image-s3-key"]),
      ])
      .filter((key) => key !== undefined && !pictureKeys.has(key)),
  ];
  expect(missingItems).toEqual([]);
});

test("menus and push notifications open existing screens", () => {
  // Takes the route name from the query of each menu URL. Items without a URL or a route give an
  // empty list, which flatMap drops.
  const routes = Object.values(menuGroups)
    .flatMap(({ items }) => items)
    .flatMap(({ url }) => /[?&]route=(\w+)/.exec(url ?? "")?.[1] ?? []);
  // Guards the next check, which would also pass if the pattern stopped matching and the list were
  // empty.
  expect(routes.length).toBeGreaterThan(20);
  expect(routes.filter((route) => !isRouteName(route) && route !== "ReportIssue")).toEqual([]);

  // A message with a custom URL passes without a look at its destination. The others need one that
  // the app can derive from their data.
  const withoutDestination = sampleMessages.filter(
    ({ message: { data } }) => !data.customUrl && !getMessageDestination(data),
  );
  expect(withoutDestination).toEqual([]);
});

test('ids and slugs are unique, and URLs of Hindi stories contain "hindi"', () => {
  const cards = stories.flatMap((story) => story.cards ?? []);
  const elements = cards.flatMap((card) => card["story-elements"] ?? []).flatMap(flattenElement);
  expect(findDuplicates([...stories, ...cards, ...elements].map(({ id }) => id))).toEqual([]);
  expect(findDuplicates(stories.map(({ slug }) => slug))).toEqual([]);
  expect(findDuplicates(collectionList.map(({ slug }) => slug))).toEqual([]);

  // Looks for a single character of the Devanagari block, so a Hindi headline may also contain
  // Latin words. A missing headline counts as not Hindi.
  const isInHindi = (text = "") => /[\u0900-\u097f]/.test(text);
  // A story without a URL is reported in either language, because undefined equals neither true
  // nor false.
  expect(
    stories.filter(({ url, headline }) => url?.includes("hindi") !== isInHindi(headline)).map(({ id }) => id),
  ).toEqual([]);
});

test("comments are newer than their story, and replies newer than their comment", () => {
  const invalidThreads = Object.entries(conversations).filter(([id, thread]) => {
    // For an unknown story id this is NaN. Every comparison with NaN is false, so a thread with
    // comments is then reported as well.
    const storyAge = sandboxStartTime - Number(stories.find((story) => story.id === id)?.["first-published-at"]);
    // Ages count back from the start of the sandbox, so the smaller age is the newer one. Equal
    // ages fail.
    return !thread.every(({ age, replies = [] }) => age < storyAge && replies.every((reply) => reply.age < age));
  });
  expect(invalidThreads.map(([id]) => id)).toEqual([]);
});

test("English and Hindi stories cover the same templates and elements", () => {
  // Describes one edition as a sorted list of distinct forms, such as "image-gallery slideshow"
  // for an element with a subtype and a metadata type. Only the top-level elements of cards are
  // included, not the parts of composites.
  const getForms = (isHindi: boolean) => {
    const edition = stories.filter(({ id }) => id.startsWith("hindi-") === isHindi);
    const elements = edition.flatMap(({ cards = [] }) => cards.flatMap((card) => card["story-elements"] ?? []));
    const templates = edition.map((story) => `${story["story-template"]} ${story["bullet-type"] ?? ""}`);
    const elementTypes = elements.map(
      ({ type, subtype, metadata }) => `${subtype ?? type} ${String(metadata?.type ?? "")}`,
    );
    return [...new Set([...templates, ...elementTypes])].sort();
  };
  expect(getForms(true)).toEqual(getForms(false));
  expect(getForms(true).length).toBeGreaterThan(30);
});

test("the subscription platform sells every plan on the app's plan cards", () => {
  const groups = Object.values(planGroups);
  const cards = [subscriptionPlans, studentSubscriptionPlans, giftSubscriptionPlans].flatMap((catalogue) =>
    Object.values(catalogue).flat(),
  );
  // A card must match a plan within the group of the same name. Its plan id is a string, whereas
  // the platform's ids are converted for the comparison.
  const missingItems = cards.filter(
    ({ name, planId }) =>
      !groups.find((group) => group.name === name)?.subscription_plans.some(({ id }) => String(id) === planId),
  );
  expect(missingItems).toEqual([]);
  // Compares the order too, so campaign plans must be listed in the same sequence in both places.
  expect(campaignPlans.flat().map(({ id }) => String(id))).toEqual(kestoValdraPlans.map(({ planId }) => planId));
  expect(campaignPlans.flat().filter(({ price_cents: price }) => !price)).toEqual([]);
});
