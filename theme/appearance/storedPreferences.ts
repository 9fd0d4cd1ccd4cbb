import type { PreferencesBody } from "../../data/records/appearance";
import { deviceStorage } from "../../data/storage/deviceStorage";
import { isFontStyleDyslexia, isMotionOFF, isMotionOn, isSystemMode } from "./predicates";
import { textSizeAt } from "./textSizes";
import { inEnglish } from "./words";

/**
 * The reader's choices on this device, in the words of the preferences server; undefined where none was made. The
 * device keeps "System" as chosen, where the shared record holds what follows from it.
 */
export async function storedPreferences(): Promise<Omit<PreferencesBody, "email">> {
  const keys = [
    "currentProduct",
    "colorMode",
    "accessColorMode",
    "appMotion",
    "appMotionSetting",
    "fontStyle",
    "globalFontSize",
  ] as const;
  const [product, mode, filter, motion, chosenMotion, fontStyle, scale] = await Promise.all(
    keys.map(deviceStorage.getItem),
  );
  return {
    productMode: product ?? undefined,
    colorMode: inEnglish(mode)?.toLowerCase(),
    disabilityFilter: inEnglish(filter)?.toLowerCase(),
    reducedMotion: isSystemMode(chosenMotion)
      ? "system"
      : isMotionOFF(motion)
        ? "enabled"
        : isMotionOn(motion)
          ? "disabled"
          : undefined,
    dyslexiaMode: fontStyle == null ? undefined : isFontStyleDyslexia(fontStyle) ? "enabled" : "disabled",
    fontSize: scale ? textSizeAt(Number(scale)).sent : undefined,
  };
}
