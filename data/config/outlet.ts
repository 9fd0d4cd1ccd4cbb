/**
 * SAMPLE VALUES. Everything here names a thing in an account of the outlet: replace them together with the accounts.
 * They match the sandbox, which reads them from here, so this file imports nothing.
 */

/** Plans of the subscription platform, by the group that sells them. A card is told apart by this id alone. */
export const planIds = {
  brakken: { weekly: "1101", monthly: "1102", annual: "1103" },
  brakkenPelmar: { monthly: "1201", annual: "1202" },
  solvane: { weekly: "1301", monthly: "1302", halfAnnual: "1303", annual: "1304" },
  solvanePelmar: { monthly: "1401", annual: "1402" },
  student: "1501",
  gift: "1601",
  /** One record a campaign; its tiers are one-time plans. */
  valdraCampaigns: [
    { Tavrin: "2101", Morvel: "2102", Quessa: "2103", Dolmer: "2104", Saphen: "2105", Ulthne: "2106" },
    { Tavrin: "2201", Morvel: "2202", Quessa: "2203", Dolmer: "2204", Saphen: "2205", Ulthne: "2206" },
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

/** Lists of the e-mail marketing service. */
export const newsletterListIds = { digest: "db44f4e2ff", weekly: "a6e7702ba9" } as const;

/** Shows of the podcast host. */
export const showIds = {
  riverDesk: "a2900c556852a40495a2a751",
  lamplight: "fe4586997b79ec249802af2e",
  inkedFinger: "771a9d5becee5dd9211d098d",
  twoFaces: "26ddea7b41de2e21e8142265",
  redThread: "71f6a8195b031609c9ca9448",
  nightDial: "107b9f766998d6ab129a0d93",
  monsoonLedger: "2cd5c91b9cce22e1e177ee7a",
  courtNotes: "04f857a91b80881dc5863bfc",
  fieldNews: "cdaeb39b65993b0a9d64f751",
  backBench: "c0caba0f1a2dc66ecdebeaa5",
  lastPlatform: "78f2491ff15dec843afc4093",
  sundayReel: "6ef1942f4eb935474880528e",
} as const;

/** Storage keys of the picture store. */
export const pictureKeys = {
  riverDesk: "kestoria/2026-10/59cd7e2a-9f17-76dd-7bc2-447ac05dbc67/podcast-river.webp",
  lamplight: "kestoria/2026-10/915d74e6-15b2-c49f-94c2-c7458176cab6/podcast-lamp.webp",
  inkedFinger: "kestoria/2026-10/3884c821-6b72-981c-74ca-57eb2f0804b1/podcast-finger.webp",
  twoFaces: "kestoria/2026-10/07d6a6c3-8657-3e33-8882-89d1c10aac3f/podcast-faces.webp",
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
