/*
 * Builds collections from the story list that the caller passes in, mixing two kinds. Some are
 * computed by filtering that list, so a new story joins them by its id, template or access alone,
 * in the order of the list. The others name their stories by hand and change only when edited
 * here. Collections also refer to each other by slug: "tv" leads to "our-shows", which leads to
 * "boots-on" and "faces-and-places", so renaming a slug means changing each reference to it as
 * well.
 */
import type { CmsStory } from "../../data/records/story";
import { collection } from "./desk/collection";

/**
 * The language is read from the id, not from the headline or a field. A Hindi story whose id lacks
 * this prefix would be missing from "latest-stories", and if it were a video it would land in "tv"
 * among the English ones.
 */
const isHindi = ({ id }: CmsStory) => id.startsWith("hindi-");
/**
 * Combined with isHindi, this splits the videos between "tv" and "video-kestoria-hindi" so that
 * each appears in exactly one of the two computed lists.
 */
const isFilm = (story: CmsStory) => story["story-template"] === "video";
/**
 * Keeps the order of the stories, on which insertStory relies: "delta-soil" goes in after the
 * first two Hindi ids and becomes the third entry. With fewer than two Hindi stories it would
 * simply come last. Given an empty list, this returns an empty list.
 */
const getIds = (stories: readonly CmsStory[]) => stories.map(({ id }) => id);

/** Inserts a story in the other language, which the app has to filter out. */
const insertStory = (storyIds: readonly string[], insertedId: string) => [
  ...storyIds.slice(0, 2),
  insertedId,
  ...storyIds.slice(2),
];

/** Collections that screens other than Home request by slug. */
export const moreCollections = (stories: readonly CmsStory[]) => [
  collection({ slug: "all-stories", name: "Latest", stories: getIds(stories) }),
  collection({
    slug: "latest-stories",
    name: "ताजा",
    stories: insertStory(getIds(stories.filter(isHindi)), "delta-soil"),
  }),

  collection({
    slug: "subscriber-only",
    name: "Subscriber Only",
    summary: "What our subscribers pay for, in both editions",
    stories: getIds(stories.filter(({ access }) => access === "subscription")),
  }),

  collection({
    slug: "tv",
    name: "Kestoria Video",
    collections: ["our-shows"],
    stories: getIds(stories.filter((story) => isFilm(story) && !isHindi(story))),
  }),
  collection({ slug: "our-shows", name: "Our shows", collections: ["boots-on", "faces-and-places"] }),
  collection({
    slug: "boots-on",
    name: "Boots On",
    summary: "We follow the water, the money or the bus to where it ends",
    cover: "monsoon-street",
    stories: ["why-this-street-floods"],
  }),
  collection({
    slug: "faces-and-places",
    name: "Faces & Places",
    summary: "Stories told in pictures",
    cover: "fishing-boats",
    stories: ["morning-at-the-boatyard", "kite-makers-rooftops"],
  }),
  collection({
    slug: "video-kestoria-hindi",
    name: "Kestoria वीडियो",
    collections: ["hindi-video-shows"],
    stories: getIds(stories.filter((story) => isFilm(story) && isHindi(story))),
  }),
  collection({ slug: "hindi-video-shows", name: "हमारे शो", collections: ["hindi-ghadi-lekar"] }),
  collection({
    slug: "hindi-ghadi-lekar",
    name: "घड़ी लेकर",
    summary: "जहां देर होती है, वहां हम मिनट गिनते हैं",
    cover: "dam",
    stories: ["hindi-baandh-ke-neeche"],
  }),

  collection({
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
  collection({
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
  collection({
    slug: "kestoria-explained",
    name: "Kestoria Explained",
    summary: "Plain answers to questions that are usually answered at length",
    cover: "wind-turbines",
    stories: ["dam-gates-at-night", "seven-lines-on-your-power-bill", "ask-us-your-right-to-protest"],
  }),

  collection({
    slug: "valdra",
    name: "Kesto Valdra",
    summary: "Readers choose a story that ought to be told, and pay for the journey",
    cover: "mountain-road",
    collections: ["valdra-stories"],
    stories: ["delta-soil"],
  }),
  collection({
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
  collection({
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
