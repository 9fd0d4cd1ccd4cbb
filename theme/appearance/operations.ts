// For callers outside the app: no screen uses these. The app has `choose`.

import type { ContextType } from "react";

import type { AppAccessContext } from "../../data/contexts";
import type { ActiveAppearance } from "../../data/records/appearance";
import { appAccessSettings } from "../../data/state/globalState";
import { lookUp } from "../../data/utilities/lookUp";
import { changeSetting, saveSetting } from "./changeSetting";
import { editionList } from "./editions";
import { syncLtoBSettings } from "./preferencesServer";
import { parseServiceValue, parseSetting } from "./settings";
import { getNearestTextSize } from "./textSizes";

/**
 * Changes that nobody but this phone, and the reader's record, hears of; a choice on a screen is `choose`. Callers may
 * hand over the shared record that they hold: there is only one.
 */
type Operation<Result> = (access?: ContextType<typeof AppAccessContext>) => Result;

const ignoreError = () => undefined;

/** The edition, and the app's language with it. A name that is none changes nothing. */
export const useChangeProductHook: Operation<{ _onChangeProduct(choice: { value: string }): void }> = () => ({
  _onChangeProduct({ value }) {
    const edition = editionList.find(({ product }) => product === value);
    if (edition) changeSetting("productMode", edition.product).catch(ignoreError);
  },
});

interface ColourChoice {
  /** The filter's label. */
  value: string;
  /** 0 dark, 1 light, 2 as the phone. */
  selectedcolorIndex: number;
  setDefaultTheme?: unknown;
}
const modes = ["dark", "light", "system"] as const;

export const useChangeAppAccessColor: Operation<{ accessColorChange(choice: ColourChoice): Promise<void> }> = () => ({
  async accessColorChange({ value, selectedcolorIndex }) {
    const saved = saveSetting("colorMode", modes[selectedcolorIndex] ?? "system");
    await Promise.all([saved, changeSetting("disabilityFilter", parseServiceValue("disabilityFilter", value))]).catch(
      ignoreError,
    );
  },
});

/** Takes the label that the reader saw. */
export const useColorModeHooks: Operation<{ handleColorModeChange(label: string): void }> = () => ({
  handleColorModeChange(label) {
    const mode = parseSetting("colorMode", label);
    if (mode) changeSetting("colorMode", mode).catch(ignoreError);
  },
});

export const useDyslexiaModeHooks: Operation<{
  /** `setIsOff` hears the opposite of the new state; `onDone` is called once it is stored. */
  handleDyslexiaModeChange(isOn: boolean | "system", setIsOff?: (isOff: boolean) => void, onDone?: () => void): void;
}> = () => ({
  handleDyslexiaModeChange(isOn, setIsOff, onDone) {
    setIsOff?.(!isOn);
    changeSetting("dyslexiaMode", isOn ? "enabled" : "disabled").then(onDone, ignoreError);
  },
});

type Scale = NonNullable<ActiveAppearance["globalFontSize"]>;

/** The app's text size as a scale. */
export const useFontControlHooks: Operation<{ fontSize: Scale; handleSliderChange(scale: Scale): void }> = () => ({
  fontSize: appAccessSettings.useValue().appAppearance?.globalFontSize ?? 1,
  handleSliderChange: (scale) => void changeSetting("fontSize", getNearestTextSize(scale).sent).catch(ignoreError),
});

interface MotionOption {
  /** "yes" takes the animations away, "no" keeps them, anything else leaves it to the phone. */
  value: string;
  label: string;
}
interface MotionChoice {
  motionRemoveSetting: MotionOption;
  setSelectedmotionIndex?: (index: number) => void;
  setMotionValue?: (option: MotionOption) => void;
  setOpenAnimationModal?: (isOpen: boolean) => void;
}
const motions = ["disabled", "enabled", "system"] as const;

export const useMotionControlHook: Operation<{ controlMotion(choice: MotionChoice): void }> = () => ({
  controlMotion({ motionRemoveSetting, setSelectedmotionIndex, setMotionValue, setOpenAnimationModal }) {
    const index = lookUp({ no: 0, yes: 1 } as const, motionRemoveSetting.value) ?? 2;
    setMotionValue?.(motionRemoveSetting);
    setOpenAnimationModal?.(false);
    setSelectedmotionIndex?.(index);
    changeSetting("reducedMotion", motions[index]).catch(ignoreError);
  },
});

const server = { syncLtoBSettings };
export const useSyncLocalToBackendAppAccess = () => server;
