import { getLocales } from "expo-localization";

/** Language codes without their regions, the preferred one first. */
export const getDeviceLanguages = (): string[] => getLocales().flatMap(({ languageCode }) => languageCode ?? []);
