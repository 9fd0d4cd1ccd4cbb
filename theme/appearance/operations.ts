// For callers outside the app: no screen uses these. The app has `choose`.

import type { ContextType } from "react";

import type { AppAccessContext } from "../../data/contexts";
import type { ShownLook } from "../../data/records/appearance";
import { appAccessSettings } from "../../data/state/shared";
import { lookUp } from "../../data/utilities/lookUp";
import { change, keepChoice } from "./choose";
import { editionList } from "./editions";
import { syncLtoBSettings } from "./preferencesServer";
import { valueFrom, valueOf } from "./settings";
import { textSizeAt } from "./textSizes";

/**
 * Changes that nobody but this phone, and the reader's record, hears of; a choice on a screen is `choose`. Callers may
 * hand over the shared record that they hold: there is only one.
 */
type Operation<Given> = (access?: ContextType<typeof AppAccessContext>) => Given;

const unheard = () => undefined;

/** The edition, and the app's language with it. A name that is none changes nothing. */
export const useChangeProductHook: Operation<{ _onChangeProduct(choice: { value: string }): void }> = () => ({
  _onChangeProduct({ value }) {
    const edition = editionList.find(({ product }) => product === value);
    if (edition) change("productMode", edition.product).catch(unheard);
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
    const kept = keepChoice("colorMode", modes[selectedcolorIndex] ?? "system");
    await Promise.all([kept, change("disabilityFilter", valueFrom("disabilityFilter", value))]).catch(unheard);
  },
});

/** Takes the label that the reader saw. */
export const useColorModeHooks: Operation<{ handleColorModeChange(label: string): void }> = () => ({
  handleColorModeChange(label) {
    const mode = valueOf("colorMode", label);
    if (mode) change("colorMode", mode).catch(unheard);
  },
});

export const useDyslexiaModeHooks: Operation<{
  /** `setIsOff` hears the opposite of the new state; `onDone` is called once it is stored. */
  handleDyslexiaModeChange(isOn: boolean | "system", setIsOff?: (isOff: boolean) => void, onDone?: () => void): void;
}> = () => ({
  handleDyslexiaModeChange(isOn, setIsOff, onDone) {
    setIsOff?.(!isOn);
    change("dyslexiaMode", isOn ? "enabled" : "disabled").then(onDone, unheard);
  },
});

type Scale = NonNullable<ShownLook["globalFontSize"]>;

/** The app's text size as a scale. */
export const useFontControlHooks: Operation<{ fontSize: Scale; handleSliderChange(scale: Scale): void }> = () => ({
  fontSize: appAccessSettings.useValue().appAppearance?.globalFontSize ?? 1,
  handleSliderChange: (scale) => void change("fontSize", textSizeAt(scale).sent).catch(unheard),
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
    change("reducedMotion", motions[index]).catch(unheard);
  },
});

const server = { syncLtoBSettings };
export const useSyncLocalToBackendAppAccess = () => server;
