import type { FontSource } from "expo-font";

/** Font files by name, for environments where the fonts aren't built into the app. */
export const appFonts = {
  "QuatroSlab-Regular": require("../src/assets/fonts/QuatroSlab-Regular.ttf"),
  "QuatroSlab-Medium": require("../src/assets/fonts/QuatroSlab-Medium.ttf"),
  "QuatroSlab-SemiBold": require("../src/assets/fonts/QuatroSlab-SemiBold.ttf"),
  "QuatroSlab-Bold": require("../src/assets/fonts/QuatroSlab-Bold.ttf"),
  "QuatroSlab-Italic": require("../src/assets/fonts/QuatroSlab-Italic.ttf"),
  "ProximaNova-Regular": require("../src/assets/fonts/ProximaNova-Regular.ttf"),
  "ProximaNova-Italic": require("../src/assets/fonts/ProximaNova-Italic.ttf"),
  "ProximaNova-Bold": require("../src/assets/fonts/ProximaNova-Bold.ttf"),
  "OpenDyslexic-Regular": require("../src/assets/fonts/OpenDyslexic-Regular.ttf"),
  "OpenDyslexic-Italic": require("../src/assets/fonts/OpenDyslexic-Italic.ttf"),
  "OpenDyslexic-Bold": require("../src/assets/fonts/OpenDyslexic-Bold.ttf"),
} satisfies Record<string, FontSource>;

export type AppFont = keyof typeof appFonts;
