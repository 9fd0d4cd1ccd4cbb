import type { en } from "../en";

type EnglishTexts = typeof en;

type OnlyEnglish = { homePage: "settings"; common: "PaywalPodcastSubscribe" };

type OnlyHindi = { menu: "Rate"; settings: "AppBuild" | "AppInformation" | "Privacy" | "Read" };

type ExceptionsIn<T, Name> = Name extends keyof T ? T[Name] : never;

/** Hindi must have the same keys as English, with the exceptions above. */
export type HindiTexts<Name extends keyof EnglishTexts> = Record<
  Exclude<keyof EnglishTexts[Name], ExceptionsIn<OnlyEnglish, Name>> | ExceptionsIn<OnlyHindi, Name>,
  string
>;
