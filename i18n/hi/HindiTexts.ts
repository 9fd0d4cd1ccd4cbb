import type { en } from "../en";

type EnglishTexts = typeof en;

type OnlyEnglish = { homePage: "settings"; common: "PaywalPodcastSubscribe" };

type OnlyHindi = { menu: "Rate"; settings: "AppBuild" | "AppInformation" | "Privacy" | "Read" };

type ExceptionsIn<T, Name> = Name extends keyof T ? T[Name] : never;

/** The Hindi texts of a namespace. They need the same keys as in English, except for `OnlyEnglish` and `OnlyHindi`. */
export type HindiTexts<Name extends keyof EnglishTexts> = Record<
  Exclude<keyof EnglishTexts[Name], ExceptionsIn<OnlyEnglish, Name>> | ExceptionsIn<OnlyHindi, Name>,
  string
>;
