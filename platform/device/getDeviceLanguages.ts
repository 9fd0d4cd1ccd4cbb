import { getLocales } from "expo-localization";

/** Returns the codes of the user's languages, such as "en" or "hi" (Hindi). The preferred language comes first. */
export const getDeviceLanguages = (): string[] => getLocales().flatMap(({ languageCode }) => languageCode ?? []);
