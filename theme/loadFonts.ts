import { loadAsync } from "expo-font";

/**
 * Loads the fonts during development, because Expo Go doesn't contain them. Builds of the app do (`expo-font` in
 * app.json). If a font fails to load, the system font replaces it.
 */
export async function loadFonts(): Promise<void> {
  if (__DEV__) {
    // eslint-disable-next-line @typescript-eslint/no-require-imports -- keeps the files out of release bundles
    const { appFonts } = require("./appFonts") as typeof import("./appFonts");
    await loadAsync(appFonts).catch(console.warn);
  }
}
