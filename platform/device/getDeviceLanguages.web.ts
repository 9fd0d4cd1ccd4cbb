import type { getDeviceLanguages as native } from "./getDeviceLanguages";

export const getDeviceLanguages = (() =>
  navigator.languages.map((tag) => tag.split("-")[0]!.toLowerCase())) satisfies typeof native;
