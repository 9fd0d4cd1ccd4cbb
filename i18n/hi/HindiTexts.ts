import type { en } from "../en";

type EnglishTexts = typeof en;

type EnglishOnlyKeys = { homePage: "settings"; common: "PaywalPodcastSubscribe" };

type HindiOnlyKeys = { menu: "Rate"; settings: "AppBuild" | "AppInformation" | "Privacy" | "Read" };

type KeysOf<KeysByNamespace, Name> = Name extends keyof KeysByNamespace ? KeysByNamespace[Name] : never;

/** The Hindi texts of a namespace. Their keys are the same as in English, except for those listed above. */
export type HindiTexts<Name extends keyof EnglishTexts> = Record<
  Exclude<keyof EnglishTexts[Name], KeysOf<EnglishOnlyKeys, Name>> | KeysOf<HindiOnlyKeys, Name>,
  string
>;
