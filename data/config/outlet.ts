/**
 * SAMPLE VALUES. These ids belong to Kestoria's accounts with other services: replace them when you connect the real
 * accounts. The sandbox also reads this file, so don't import anything here.
 */

/** Ids of plans on the subscription platform, by subscription group. Each id must be unique. */
export const planIds = {
  brakken: { weekly: "2101", monthly: "2102", annual: "2103" },
  student: "2104",
  gift: "2105",
  brakkenPelmar: { monthly: "2201", annual: "2202" },
  solvane: { weekly: "2301", monthly: "2302", halfAnnual: "2303", annual: "2304" },
  solvanePelmar: { monthly: "2401", annual: "2402" },
  /** One entry per campaign, with a one-time plan for each contribution tier. */
  valdraCampaigns: [
    { Tavrin: "3101", Morvel: "3102", Quessa: "3103", Dolmer: "3104", Saphen: "3105", Ulthne: "3106" },
    { Tavrin: "3201", Morvel: "3202", Quessa: "3203", Dolmer: "3204", Saphen: "3205", Ulthne: "3206" },
  ],
} as const;

/** Products of the merch store. */
export const merchandise = {
  mug: { productId: 7410025600101, variantId: 41250036000101, name: "Kesto Mug" },
  soapSet: { productId: 7410025600102, variantId: 41250036000102, name: "Kesto Clean Hands Soap Set" },
  soapAndMugBox: { productId: 7410025600103, variantId: 41250036000103, name: "Soap Set and Mug Gift Box" },
  toteBag: { productId: 7410025600104, variantId: 41250036000104, name: "Kesto Tote Bag" },
  soapMugAndToteBox: { productId: 7410025600105, variantId: 41250036000105, name: "Soap Set, Mug and Tote Gift Box" },
  flask: { productId: 7410025600106, variantId: 41250036000106, name: "Velmoran Flask" },
} as const;

/** Price ids of student sponsorships at the payment gateway, by type of payment and number of months. */
export const sponsorshipPriceIds = {
  oneTime: { 6: "price_SampleOneTime06Months000", 12: "price_SampleOneTime12Months000" },
  recurring: { 6: "price_SampleRecurring06Months0", 12: "price_SampleRecurring12Months0" },
} as const;

/** Titles of the newsletters, as used in stories, and ids of their lists at the email marketing service. */
export const newsletters = {
  english: { title: "Kesto Digest", listId: "db44f4e2ff" },
  hindi: { title: "हफ्ते की चिट्ठी", listId: "a6e7702ba9" },
} as const;

/** Ids of the podcast shows at the podcast hosting service. */
export const podcastShowIds = {
  downstream: "64f1c0a2b7d3e90011a40001",
  inkedFinger: "64f1c0a2b7d3e90011a40002",
  faceToFace: "64f1c0a2b7d3e90011a40003",
  looseThread: "64f1c0a2b7d3e90011a40004",
  diyaTale: "64f1c0a2b7d3e90011a40005",
  raatKaRadio: "64f1c0a2b7d3e90011a40006",
  monsoonLedger: "64f1c0a2b7d3e90011a40007",
  courtNotes: "64f1c0a2b7d3e90011a40008",
  fieldNews: "64f1c0a2b7d3e90011a40009",
  backBench: "64f1c0a2b7d3e90011a4000a",
  lastPlatform: "64f1c0a2b7d3e90011a4000b",
  sundayReel: "64f1c0a2b7d3e90011a4000c",
} as const;

/** Website slugs of the podcast shows, by title. The Podcast tab lists the first seven in this order. */
export const podcastShowSlugs = {
  Downstream: "downstream",
  "दीया तले": "diya-tale",
  "Inked Finger": "inked-finger",
  "रात का रेडियो": "raat-ka-radio",
  "The Long Answer": "the-long-answer",
  "बरसात का बहीखाता": "barsaat-ka-bahikhata",
  "Loose Thread": "loose-thread",
  "Court Notes": "court-notes",
  "Sunday Reel": "sunday-reel",
  "खेत से ख़बर": "khet-se-khabar",
  "पिछली बेंच": "pichhli-bench",
  "आख़िरी प्लेटफ़ॉर्म": "aakhri-platform",
} as const;

/** S3 keys of images. */
export const imageKeys = {
  downstream: "kestoria/2026-10/59cd7e2a-9f17-76dd-7bc2-447ac05dbc67/podcast-river.webp",
  diyaTale: "kestoria/2026-10/915d74e6-15b2-c49f-94c2-c7458176cab6/podcast-lamp.webp",
  inkedFinger: "kestoria/2026-10/3884c821-6b72-981c-74ca-57eb2f0804b1/podcast-finger.webp",
  faceToFace: "kestoria/2026-10/07d6a6c3-8657-3e33-8882-89d1c10aac3f/podcast-faces.webp",
  letters: "kestoria/2026-10/1f0e2306-2008-4473-74b6-e50539108275/old-letters.webp",
  newsroom: "kestoria/2026-10/69ff420b-82ee-f2a1-5f25-df97a2a223a9/newsroom.webp",
  press: "kestoria/2026-10/4982654f-fa56-e315-f897-8fb41d0144e5/printing-press.webp",
  kites: "kestoria/2026-10/b7882a9c-4a28-b692-883a-3e6bbb7f9708/kite-festival.webp",
  books: "kestoria/2026-10/044c1a8b-9718-281f-d47f-5d0ac9339af5/book-stall.webp",
  potter: "kestoria/2026-10/5c92563b-b360-f739-c86b-2192a5ba51e5/potter.webp",
  road: "kestoria/2026-10/3c3a5e2c-4838-b556-cbe2-65ade395ef49/mountain-road.webp",
  lighthouse: "kestoria/2026-10/0ebe53fc-820a-5447-9800-0188d39bfda9/lighthouse.webp",
} as const;

/**
 * Content of the legal fund's page: the S3 key of an image, a chart for light and dark palettes, and the path of a
 * story.
 */
export const legalFund = {
  banner: "kestoria/2026-10/82347140-9fbf-5c04-92cb-415f8139012d/umbrella-of-readers.webp",
  chart: { light: "charts.example.com/legal-fund/light", dark: "charts.example.com/legal-fund/dark" },
  report: "2026/media/who-paid-for-the-front-page",
} as const;

/** S3 folder with the badges of the contribution tiers, which users can choose when they fund a campaign. */
export const tierImagesFolder = "kestoria/tiers/";

/** S3 keys of the onboarding images, in the order of the pages. */
export const onboardingImages = [
  "kestoria/2026-10/722453c9-89c3-dbdd-69d3-ba299315ea2f/housing-towers.webp",
  "kestoria/2026-10/82ae8975-182c-6cbf-b13f-ea827be85ef4/podcast-moon.webp",
  "kestoria/2026-10/268ae9d6-69de-8748-ecc6-ee7053c51a3e/forest-path.webp",
  "kestoria/2026-10/0ebe53fc-820a-5447-9800-0188d39bfda9/lighthouse.webp",
] as const;

/** S3 keys of the images in the accessibility tour, in the order of the pages. */
export const accessibilityTourImages = [
  "kestoria/2026-10/87cb7250-494b-41ff-31ab-eed67c788228/tour-spoken.webp",
  "kestoria/2026-10/05ef163b-d2ce-51a5-e95e-0bc0fddb4de7/tour-colours.webp",
  "kestoria/2026-10/caf827d2-4d4b-4607-0c71-9323ba714ba2/tour-transcripts.webp",
  "kestoria/2026-10/fb8e014c-cba4-3d75-dc84-2560d9660bd9/tour-voice.webp",
  "kestoria/2026-10/cf5c7b9d-1768-a9ae-f57f-76d6f4a62723/tour-reading.webp",
  "kestoria/2026-10/043a750f-308b-880c-c8e9-228e16322793/tour-more.webp",
] as const;
