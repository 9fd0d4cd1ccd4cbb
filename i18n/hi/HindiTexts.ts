import type { en } from "../en";

type English = typeof en;

type OnlyEnglish = { homePage: "settings"; common: "PaywalPodcastSubscribe" };

type OnlyHindi = { menu: "Rate"; settings: "AppBuild" | "AppInformation" | "Privacy" | "Read" };

type In<T, Name> = Name extends keyof T ? T[Name] : never;

/** The keys of the English texts, apart from the few above. */
export type HindiTexts<Name extends keyof English> = Record<
  Exclude<keyof English[Name], In<OnlyEnglish, Name>> | In<OnlyHindi, Name>,
  string
>;
