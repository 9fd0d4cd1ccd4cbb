import { collection } from "./desk/collection";

/** The English front page, from top to bottom, and what stands behind each of its rows. */
export const frontPage = [
  collection({
    slug: "app-home",
    name: "Kestoria",
    collections: [
      { collection: "top-stories", layout: "AppHeroWithThreestory" },
      { collection: "app-editors-choice", layout: "AppStorySlider" },
      { collection: "featured-podcast", layout: "AppFeaturedPodcast" },
      { collection: "life-and-work", layout: "AppHeroWithSlider" },
      { collection: "support-our-work", layout: "AppSubscribe" },
      { collection: "special-coverage", layout: "AppCollectionSlider" },
      { collection: "all-stories", layout: "AppThreeRowSlider" },
      { collection: "fund-a-story", layout: "AppFeaturedCampaign", campaign_id: 501 },
      { collection: "slow-reads", layout: "AppPictureWall" },
      { collection: "how-it-works" },
      { collection: "our-newsletters", layout: "AppNewsLetters" },
    ],
  }),
  collection({
    slug: "top-stories",
    name: "Top Stories",
    stories: ["delta-soil", "counting-day", "one-nurse-sixty-two-beds", "cricket-on-the-lake-bed", "eleven-minute-bill", "elephants-on-the-line"],
  }),
  collection({
    slug: "app-editors-choice",
    name: "Editors’ Choice",
    stories: ["elephants-on-the-line", "case-that-outlived-its-lawyers", "morning-at-the-boatyard", "mine-last-shift", "glacier-listener"],
  }),
  collection({ slug: "featured-podcast", name: "podcast of the week", collections: ["downstream"] }),
  collection({
    slug: "downstream",
    name: "Downstream",
    summary: "What happens after the dam. A series in eight episodes.",
    cover: "podcast-river",
    stories: ["downstream-river-without-soil"],
  }),
  collection({
    slug: "life-and-work",
    name: "Life & Work",
    stories: ["thirty-one-hours-general-coach", "the-school-at-the-last-stop", "tower-without-a-lift", "projectionist-who-knows-the-ending", "tea-garden-rice", "loom-and-the-copy"],
  }),
  collection({
    slug: "support-our-work",
    name: "Support our work",
    summary: "61,400 readers pay for this newsroom, so that no one else has to. The price of two cups of tea a week sends a reporter to the end of the road.",
  }),
  collection({
    slug: "special-coverage",
    name: "Special Coverage",
    collections: ["the-water-desk", "the-vote-up-close", "last-of-their-trade", "who-owns-the-news"],
  }),
  collection({
    slug: "the-water-desk",
    name: "Too much, too little",
    summary: "Rivers, taps, drains and the people who wait beside them",
    cover: "water-queue",
    stories: ["delta-soil", "sea-wall-next-village", "dam-gates-at-night", "the-cloud-is-thirsty", "why-this-street-floods", "downstream-river-without-soil", "glacier-listener"],
  }),
  collection({
    slug: "the-vote-up-close",
    name: "The vote, up close",
    summary: "Small elections, and what is done with them afterwards",
    cover: "ballot-box",
    stories: ["counting-day", "eleven-minute-bill", "inked-finger-booth-for-one", "ask-us-your-right-to-protest"],
  }),
  collection({
    slug: "last-of-their-trade",
    name: "Last of their trade",
    summary: "People who went on doing it properly",
    cover: "potter",
    stories: ["the-last-keeper-of-the-light", "projectionist-who-knows-the-ending", "letters-that-came-back", "last-reporter-in-the-district", "loom-and-the-copy"],
  }),
  collection({
    slug: "who-owns-the-news",
    name: "Who owns the news?",
    summary: "Advertisers, landlords and the missing rota",
    cover: "printing-press",
    stories: ["who-paid-for-the-front-page", "last-reporter-in-the-district"],
  }),
  collection({ slug: "fund-a-story", name: "Fund a story" }),
  collection({
    slug: "slow-reads",
    name: "For a quiet hour",
    stories: ["letters-that-came-back", "the-last-keeper-of-the-light", "kite-makers-rooftops", "five-notes-in-secondhand-books", "elsewhere-the-potters-kiln"],
  }),
  collection({ slug: "our-newsletters", name: "Letters from our newsroom" }),
  collection({
    slug: "how-it-works",
    name: "How it works",
    stories: ["the-hill-with-one-bar", "vaccine-box-bridge", "dam-gates-at-night", "class-four-finds-a-mistake", "seven-lines-on-your-power-bill"],
  }),
];
