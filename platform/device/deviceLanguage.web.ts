import type { deviceLanguages as phoneSide } from "./deviceLanguage";

export const deviceLanguages = (() =>
  navigator.languages.map((tag) => tag.split("-")[0]!.toLowerCase())) satisfies typeof phoneSide;
