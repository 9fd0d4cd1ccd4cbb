/** SAMPLE TEXT. The newsroom and its figures are made up: the outlet's own must replace them before a release. */

import { pagePictures } from "../pagePictures";

export const introduction =
  "Kestoria is a newsroom of thirty people, in English and in Hindi, and its readers pay for it.";

/** What pays for the newsroom: the same shares as on the site's page about it. */
export const ABOUT_SLIDES = [
  {
    id: 1,
    image: pagePictures.press,
    title: "Of every hundred rupees that we spend, seventy-one come from subscriptions.",
  },
  {
    id: 2,
    image: pagePictures.market,
    title: "Nineteen come from readers who fund a single story, six from the shop, and four are gifts.",
  },
] as const;

/** What the newsroom holds to, and what it refuses. */
export const CORE_VALUES = [
  {
    id: 1,
    title: "Paid by readers",
    icon: require("../../../src/assets/about-icon/readers_pay.webp"),
    des: "No advertiser, no party, no ministry. A rupee that comes with a wish about a story goes back.",
  },
  {
    id: 2,
    title: "Go there first",
    icon: require("../../../src/assets/about-icon/go_there.webp"),
    des: "We don’t write about one place from another. Accounts asks for the bus ticket, and reads it.",
  },
  {
    id: 3,
    title: "Read it back",
    icon: require("../../../src/assets/about-icon/ring_back.webp"),
    des: "Before we publish, we ring the people whom we quote. A “not yet” from the fact-checkers holds up any story, also one that we had announced.",
  },
  {
    id: 4,
    title: "Correct in public",
    icon: require("../../../src/assets/about-icon/corrections.webp"),
    des: "A mistake stays on the page, struck out, and the editor signs the line that replaces it. We delete nothing that readers held against us.",
  },
  {
    id: 5,
    title: "Shelter the source",
    icon: require("../../../src/assets/about-icon/shelter.webp"),
    des: "We print no name that could cost somebody a job or a home, and no photograph of strangers in grief. Ministers talk to us on the record, or not at all.",
  },
  {
    id: 6,
    title: "Two equal editions",
    icon: require("../../../src/assets/about-icon/both_languages.webp"),
    des: "The Hindi edition translates nothing that it can report itself. Neither of the two waits for the other.",
  },
  {
    id: 7,
    title: "Open books",
    icon: require("../../../src/assets/about-icon/open_books.webp"),
    des: "Every year we publish what came in and where it went, the tea included.",
  },
] as const;

export interface Leader {
  id: number;
  image: string;
  name: string;
  role: string;
  /** Leads to what they have written. */
  slug?: string;
}

export const LEADER_CARDS: readonly Leader[] = [
  {
    id: 1,
    image: pagePictures.sumedha,
    name: "Sumedha Orvekar",
    role: "Editor-in-chief",
    slug: "sumedha-orvekar",
  },
  { id: 2, image: pagePictures.anupama, name: "Anupama Kesarvel", role: "Head of membership" },
  {
    id: 3,
    image: pagePictures.gurveer,
    name: "Gurveer Mandhal",
    role: "Political editor and host",
    slug: "gurveer-mandhal",
  },
  {
    id: 4,
    image: pagePictures.tarini,
    name: "Tarini Velkar",
    role: "Editor, ground reports",
    slug: "tarini-velkar",
  },
];
