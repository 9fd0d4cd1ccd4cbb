import { getLocales } from "expo-localization";

/** Returns the user's languages as codes without region ("hi"), the preferred one first. */
export const getDeviceLanguages = (): string[] => getLocales().flatMap(({ languageCode }) => languageCode ?? []);
