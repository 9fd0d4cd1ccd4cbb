/**
 * SAMPLE VALUES, like those in outlet.ts. Only the help and About pages use them, so they are in a separate file that
 * loads with those pages.
 */

/** Kestoria's email addresses. Two more support addresses are in settings.ts. */
export const emailAddresses = {
  general: "contact@kestoria.example.com",
  editorial: "stories@kestoria.example.com",
  careers: "work@kestoria.example.com",
  podcasts: "podcasts@kestoria.example.com",
  partnerships: "partnerships@kestoria.example.com",
  events: "info@mediamela.example.com",
  pelmarine: "members@pelmarine.example.com",
} as const;

/** Made up: no real phone number starts with 00000 after the country code. */
export const phoneNumber = "+91 00000 01726";

/** Pages on external sites: a full URL, or a path relative to `OTHER_SITES_BASE_URL`. */
export const externalPages = {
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
  /** Base path of the team members' profile pages. */
  people: "people",
  grievances: "publishers-association/grievances",
} as const;

/** Paths of company documents on Kestoria's website. */
export const companyDocuments = {
  meeting2019: "company/notice-agm-2018-19.pdf",
  meeting2018: "company/notice-agm-2017-18.pdf",
  annualReturn: "company/mgt-9.pdf",
  annualReturn2021: "company/mgt-9-2020-21.pdf",
} as const;

/** Ids of the charts with staff statistics. Those that start with `leads` are about the team leads. */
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

/** Ids of the sections whose stories aren't in the RSS feed. */
export const excludedFeedSectionIds = [214, 309] as const;

/** S3 keys of the images on the help and About pages. */
export const pageImageKeys = {
  help: "kestoria/2026-10/64281801-ef4d-bfcb-cde5-404fe59eb518/readers-desk.webp",
  contact: "kestoria/2026-10/57310905-cce0-3a9c-840a-d7da341ebeb0/post-box.webp",
  team: "kestoria/2026-10/99d0e505-9c2f-b06f-fd1f-1e936d8e3c92/team-table.webp",
  positions: "kestoria/2026-10/f49e32f6-8cae-48af-bd6b-ea8de9f596ea/empty-chair.webp",
  unknownPerson: "kestoria/2026-10/25e802c7-b053-f807-e4d1-f0004657e442/unknown-person.webp",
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
