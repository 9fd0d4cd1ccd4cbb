import { loadAsync } from "expo-font";

/**
 * Makes the fonts ready to draw with; a text whose font fails gets the phone's own. Installed apps have them built in
 * (app.json), so that only a general development client has anything to load.
 */
export async function loadFonts(): Promise<void> {
  if (__DEV__) {
    // eslint-disable-next-line @typescript-eslint/no-require-imports -- so an installed app doesn't carry the files twice
    const { appFonts } = require("./appFonts") as typeof import("./appFonts");
    await loadAsync(appFonts).catch(console.warn);
  }
}
