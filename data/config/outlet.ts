/**
 * SAMPLE VALUES. Everything here names a thing in an account of the outlet: replace them together with the accounts.
 * The sandbox plays those accounts and reads this file too, so it imports nothing.
 */

/** Plans of the subscription platform, by the group that sells them. A card is told apart by this id alone. */
export const planIds = {
  brakken: { weekly: "2101", monthly: "2102", annual: "2103" },
  student: "2104",
  gift: "2105",
  brakkenPelmar: { monthly: "2201", annual: "2202" },
  solvane: { weekly: "2301", monthly: "2302", halfAnnual: "2303", annual: "2304" },
  solvanePelmar: { monthly: "2401", annual: "2402" },
  /** One record a campaign; its tiers are one-time plans. */
  valdraCampaigns: [
    { Tavrin: "3101", Morvel: "3102", Quessa: "3103", Dolmer: "3104", Saphen: "3105", Ulthne: "3106" },
    { Tavrin: "3201", Morvel: "3202", Quessa: "3203", Dolmer: "3204", Saphen: "3205", Ulthne: "3206" },
  ],
} as const;

/** Items of the merch store. */
export const merchandise = {
  mug: { productId: 7410025600101, variantId: 41250036000101, name: "Kesto Mug" },
  soapSet: { productId: 7410025600102, variantId: 41250036000102, name: "Kesto Clean Hands Soap Set" },
  soapAndMugBox: { productId: 7410025600103, variantId: 41250036000103, name: "Soap Set and Mug Gift Box" },
  toteBag: { productId: 7410025600104, variantId: 41250036000104, name: "Kesto Tote Bag" },
  soapMugAndToteBox: { productId: 7410025600105, variantId: 41250036000105, name: "Soap Set, Mug and Tote Gift Box" },
  flask: { productId: 7410025600106, variantId: 41250036000106, name: "Velmoran Flask" },
} as const;

/** Prices of student sponsorships at the card gateway, by payment kind and months. */
export const sponsorshipPriceIds = {
  oneTime: { 6: "price_SampleOneTime06Months000", 12: "price_SampleOneTime12Months000" },
  recurring: { 6: "price_SampleRecurring06Months0", 12: "price_SampleRecurring12Months0" },
} as const;

/** Newsletters by title, which stories name, and by their list at the e-mail marketing service. */
export const newsletters = {
  english: { title: "Kesto Digest", listId: "db44f4e2ff" },
  hindi: { title: "हफ्ते की चिट्ठी", listId: "a6e7702ba9" },
} as const;

/** Shows of the podcast host. */
export const showIds = {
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

/** The last part of a show's address on the outlet's website, by its title; the Podcast tab shows the first ones first. */
export const showPages = {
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

/** Storage keys of the picture store. */
export const pictureKeys = {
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

/** Where the picture store keeps the badges of the support tiers. */
export const tierPicturesFolder = "kestoria/tiers/";

/** Storage keys of the pictures that welcome a new reader, in the order of the pages. */
export const welcomePictures = [
  "kestoria/2026-10/722453c9-89c3-dbdd-69d3-ba299315ea2f/housing-towers.webp",
  "kestoria/2026-10/82ae8975-182c-6cbf-b13f-ea827be85ef4/podcast-moon.webp",
  "kestoria/2026-10/268ae9d6-69de-8748-ecc6-ee7053c51a3e/forest-path.webp",
  "kestoria/2026-10/0ebe53fc-820a-5447-9800-0188d39bfda9/lighthouse.webp",
] as const;

/** Where readers write, besides the support address that is a setting. Mail goes to the outlet's own domain. */
export const mailboxes = {
  general: "contact@kestoria.example.com",
  editorial: "stories@kestoria.example.com",
  careers: "work@kestoria.example.com",
  podcasts: "podcasts@kestoria.example.com",
  partnerships: "partnerships@kestoria.example.com",
  shop: "shop@kestoria.example.com",
  events: "info@mediamela.example.com",
  pelmarine: "members@pelmarine.example.com",
} as const;

/** No line begins like this after the country's code, so that it can't ring at a stranger's. */
export const phoneNumber = "+91 00000 01726";

/** Pages at other sites, by their path at `OTHER_SITES_BASE_URL`. */
export const otherPages = {
  facebook: "facebook/kestoria",
  facebookGroup: "facebook/groups/kestoria-subscribers",
  twitter: "twitter/kestoria",
  instagram: "instagram/kestoria",
  telegram: "telegram/kestoria",
  youtube: "youtube/kestoria",
  linkedin: "linkedin/kestoria",
  spotify: "spotify/search/kestoria",
  applePodcasts: "apple-podcasts/kestoria",
  downstreamOnApple: "apple-podcasts/kestoria/downstream",
  pocketCasts: "pocket-casts/kestoria",
  podcastAddict: "podcast-addict/kestoria",
  /** Everybody has a profile there, by name. */
  people: "people",
  grievances: "publishers-association/grievances",
} as const;

/** What the company owes its shareholders, by its path at the outlet's site. */
export const companyDocuments = {
  meeting2019: "company/notice-agm-2018-19.pdf",
  meeting2018: "company/notice-agm-2017-18.pdf",
  returns: "company/mgt-9.pdf",
  returns2021: "company/mgt-9-2020-21.pdf",
} as const;

/** Charts of who works here, at the visualisation service. */
export const staffCharts = {
  caste: "staff-caste",
  gender: "staff-gender",
  faith: "staff-faith",
  sexuality: "staff-sexuality",
  hometown: "staff-hometown",
  leadsCaste: "leads-caste",
  leadsGender: "leads-gender",
  leadsFaith: "leads-faith",
  leadsSexuality: "leads-sexuality",
} as const;

/** Sections of the content service that the site's story feed leaves out. */
export const sectionsOutsideFeed = [214, 309] as const;

/** Storage keys of the pictures on the pages about the outlet. */
export const pagePictureKeys = {
  help: "kestoria/2026-10/64281801-ef4d-bfcb-cde5-404fe59eb518/readers-desk.webp",
  contact: "kestoria/2026-10/57310905-cce0-3a9c-840a-d7da341ebeb0/post-box.webp",
  team: "kestoria/2026-10/99d0e505-9c2f-b06f-fd1f-1e936d8e3c92/team-table.webp",
  positions: "kestoria/2026-10/f49e32f6-8cae-48af-bd6b-ea8de9f596ea/empty-chair.webp",
  nobody: "kestoria/2026-10/25e802c7-b053-f807-e4d1-f0004657e442/unknown-person.webp",
  newsroom: "kestoria/2026-10/69ff420b-82ee-f2a1-5f25-df97a2a223a9/newsroom.webp",
  press: "kestoria/2026-10/4982654f-fa56-e315-f897-8fb41d0144e5/printing-press.webp",
  market: "kestoria/2026-10/4c1536d0-fc70-9fc2-3000-1ef774683288/farmer-market.webp",
  letters: "kestoria/2026-10/1f0e2306-2008-4473-74b6-e50539108275/old-letters.webp",
  ballot: "kestoria/2026-10/ab923f4f-c33b-f16e-efaa-7ea33539b1d5/ballot-box.webp",
  train: "kestoria/2026-10/1dcb0c2a-08ce-5df7-4d2c-832e9722d8bb/night-train.webp",
  mine: "kestoria/2026-10/b3d02eba-2d5a-7962-b3df-a9c3cf2b6916/coal-mine.webp",
  court: "kestoria/2026-10/90bda3d0-df79-edeb-48c2-864d2fa642f1/courtroom.webp",
  river: "kestoria/2026-10/a416958b-5b25-a323-e820-1863bb011948/river-delta.webp",
  school: "kestoria/2026-10/0e0bd4ee-4b28-d9ea-e1c5-c3292410144c/village-school.webp",
  hospital: "kestoria/2026-10/6b9c9625-10d8-720a-169a-79c157fe9cf6/hospital-corridor.webp",
  sumedha: "kestoria/2026-10/f44430bb-0a41-5b26-0924-4291b2f8a4ac/author-sumedha-orvekar.webp",
  anupama: "kestoria/2026-10/6a7bea7b-9bd7-f353-0e92-d032373a44c1/author-anupama-kesarvel.webp",
  gurveer: "kestoria/2026-10/1f30ac6d-1492-9ed7-ea4b-b6cf0fde5cc3/author-gurveer-mandhal.webp",
  tarini: "kestoria/2026-10/5c49af44-198a-c0cf-a94a-2097d8e84120/author-tarini-velkar.webp",
} as const;
