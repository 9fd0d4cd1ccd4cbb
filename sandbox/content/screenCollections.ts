/*
 * Turns the list of stories into the collections that screens look up by slug. Some lists are
 * computed by filtering the given stories by language, template or access, and keep the order of
 * the input. Others are fixed lists of ids, which don't depend on the argument, so a story that
 * gets a new id must be changed here by hand. Collections refer to each other by slug, which
 * builds a tree: "tv" names "our-shows", and that names "boots-on" and "faces-and-places".
 */
import type { CmsStory } from "../../data/records/story";
import { createCollection } from "./builders/collection";

/**
 * The id prefix alone decides the language, so a Hindi story whose id lacks "hindi-" would land in
 * the English video list and drop out of "latest-stories". The inserted "delta-soil" has no such
 * prefix, so the filtered list can't already contain it. It becomes the third entry, or the last
 * one if there are fewer than two Hindi stories.
 */
const isHindi = ({ id }: CmsStory) => id.startsWith("hindi-");
/**
 * Only the template counts, not whether a story mentions or embeds a video. Together with the
 * language check it splits the films into two lists without overlap: "tv" for English and
 * "video-kestoria-hindi" for Hindi.
 */
const isFilm = (story: CmsStory) => story["story-template"] === "video";
/**
 * Collections hold ids rather than story objects. The order stays that of the input and nothing is
 * sorted here, so whoever calls createScreenCollections decides what comes first under "Latest".
 * That list and "subscriber-only" mix both languages.
 */
const getIds = (stories: readonly CmsStory[]) => stories.map(({ id }) => id);

/** Adds an English story to a Hindi list. The real service does so, too, and the app has to filter it out. */
const insertEnglishStory = (storyIds: readonly string[], insertedId: string) => [
  ...storyIds.slice(0, 2),
  insertedId,
  ...storyIds.slice(2),
];

/** Collections that screens other than Home request by slug. */
export const createScreenCollections = (stories: readonly CmsStory[]) => [
  createCollection({ slug: "all-stories", name: "Latest", stories: getIds(stories) }),
  createCollection({
    slug: "latest-stories",
    name: "ताजा",
    stories: insertEnglishStory(getIds(stories.filter(isHindi)), "delta-soil"),
  }),

  createCollection({
    slug: "subscriber-only",
    name: "Subscriber Only",
    summary: "What our subscribers pay for, in both editions",
    stories: getIds(stories.filter(({ access }) => access === "subscription")),
  }),

  createCollection({
    slug: "tv",
    name: "Kestoria Video",
    collections: ["our-shows"],
    stories: getIds(stories.filter((story) => isFilm(story) && !isHindi(story))),
  }),
  createCollection({ slug: "our-shows", name: "Our shows", collections: ["boots-on", "faces-and-places"] }),
  createCollection({
    slug: "boots-on",
    name: "Boots On",
    summary: "We follow the water, the money or the bus to where it ends",
    cover: "monsoon-street",
    stories: ["why-this-street-floods"],
  }),
  createCollection({
    slug: "faces-and-places",
    name: "Faces & Places",
    summary: "Stories told in pictures",
    cover: "fishing-boats",
    stories: ["morning-at-the-boatyard", "kite-makers-rooftops"],
  }),
  createCollection({
    slug: "video-kestoria-hindi",
    name: "Kestoria वीडियो",
    collections: ["hindi-video-shows"],
    stories: getIds(stories.filter((story) => isFilm(story) && isHindi(story))),
  }),
  createCollection({ slug: "hindi-video-shows", name: "हमारे शो", collections: ["hindi-ghadi-lekar"] }),
  createCollection({
    slug: "hindi-ghadi-lekar",
    name: "घड़ी लेकर",
    summary: "जहां देर होती है, वहां हम मिनट गिनते हैं",
    cover: "dam",
    stories: ["hindi-baandh-ke-neeche"],
  }),

  createCollection({
    slug: "subscription",
    name: "What your subscription pays for",
    summary: "Reporting that took weeks, and that no advertiser would have asked for",
    collections: ["the-water-desk", "who-owns-the-news", "last-of-their-trade", "the-vote-up-close"],
    stories: [
      "case-that-outlived-its-lawyers",
      "mine-last-shift",
      "who-paid-for-the-front-page",
      "eleven-minute-bill",
      "delta-soil",
      "thirty-one-hours-general-coach",
    ],
  }),
  createCollection({
    slug: "subscription-hindi",
    name: "आपका पैसा कहां जाता है",
    summary: "वे रिपोर्टें, जिनमें हफ्ते लगे और जिन्हें कोई विज्ञापनदाता कभी न छपवाता",
    stories: [
      "hindi-tanker-ki-ghanti",
      "hindi-aspatal-ke-bahar",
      "hindi-pradhan-ji-kaun",
      "hindi-kasbe-ka-akhbar",
      "hindi-tamatar-ka-bhav",
      "hindi-hathi-ka-rasta",
    ],
  }),
  createCollection({
    slug: "kestoria-explained",
    name: "Kestoria Explained",
    summary: "Plain answers to questions that are usually answered at length",
    cover: "wind-turbines",
    stories: ["dam-gates-at-night", "seven-lines-on-your-power-bill", "ask-us-your-right-to-protest"],
  }),

  createCollection({
    slug: "valdra",
    name: "Kesto Valdra",
    summary: "Readers choose a story that ought to be told, and pay for the journey",
    cover: "mountain-road",
    collections: ["valdra-stories"],
    stories: ["delta-soil"],
  }),
  createCollection({
    slug: "valdra-stories",
    name: "Paid for by readers",
    stories: [
      "mine-last-shift",
      "hindi-tanker-ki-ghanti",
      "thirty-one-hours-general-coach",
      "hindi-tamatar-ka-bhav",
      "tea-garden-rice",
      "hindi-ek-shikshak",
      "the-school-at-the-last-stop",
    ],
  }),
  createCollection({
    slug: "kesto-legal-fund",
    name: "Legal fund",
    summary: "When somebody sues a reporter for being right, this pays the lawyer",
    cover: "courtroom",
    stories: [
      "last-reporter-in-the-district",
      "hindi-kasbe-ka-akhbar",
      "who-paid-for-the-front-page",
      "hindi-zamanat-mili-rihai-nahin",
      "food-cart-219",
    ],
  }),
];
