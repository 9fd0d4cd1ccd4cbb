import { useContext, useEffect, useState } from "react";

import { AppAccessContext } from "../../data/contexts";
import type { PreferencesBody } from "../../data/records/appearance";
import { deviceStorage } from "../../data/storage/deviceStorage";
import type { StoredKey } from "../../data/storage/storedKeys";
import { useStore } from "../../data/store";
import { useTranslation } from "../../i18n/useTranslation";
import { editionList } from "../../theme/appearance/editions";
import {
  isDarkMode,
  isFontStyleDyslexia,
  isLightMode,
  isMotionOFF,
  isMotionOn,
  isSystemMode,
} from "../../theme/appearance/predicates";
import { textSizes } from "../../theme/appearance/textSizes";
import { useChangeAppAccessColor } from "../../theme/appearance/useChangeAppAccessColor";
import { useChangeProductHook } from "../../theme/appearance/useChangeProductHook";
import { useColorModeHooks } from "../../theme/appearance/useColorModeHooks";
import { useDyslexiaModeHooks } from "../../theme/appearance/useDyslexiaModeHooks";
import { useFontControlHooks } from "../../theme/appearance/useFontControlHooks";
import { useMotionControlHook } from "../../theme/appearance/useMotionControlHook";
import { useSyncLocalToBackendAppAccess } from "../../theme/appearance/useSyncLocalToBackendAppAccess";
import { useTheme } from "../../theme/useTheme";

/** What the reader chose in its own words: the shared record holds what follows from a choice of "System". */
function useStoredChoice(key: StoredKey) {
  const [choice, setChoice] = useState<string | null>(null);
  useEffect(() => {
    deviceStorage.getItem(key).then(
      (stored) => setChoice((chosen) => chosen ?? stored),
      () => undefined,
    );
  }, [key]);
  return [choice, setChoice] as const;
}

const modes = [
  { name: "menu:Dark", is: isDarkMode },
  { name: "menu:Light", is: isLightMode },
  { name: "menu:System", is: isSystemMode },
] as const;

const filters = ["Protanopia", "Deuteranopia", "Tritanopia", "None"] as const;

const motions = [
  { name: "menu:On", is: isMotionOn, isRemoved: "no", sent: "disabled" },
  { name: "menu:Off", is: isMotionOFF, isRemoved: "yes", sent: "enabled" },
  { name: "menu:System", is: isSystemMode, isRemoved: "system", sent: "system" },
] as const;

/** Every setting of the app's appearance, with its choices. */
export function useAppearanceSettingsHook() {
  const access = useContext(AppAccessContext);
  const store = useStore();
  const { t, language } = useTranslation();
  const { isDark } = useTheme();
  const [storedMode, setMode] = useStoredChoice("colorMode");
  const [storedMotion, setMotion] = useStoredChoice("appMotionSetting");

  const { handleColorModeChange } = useColorModeHooks(access);
  const { accessColorChange } = useChangeAppAccessColor(access);
  const { fontSize, handleSliderChange } = useFontControlHooks(access);
  const { handleDyslexiaModeChange } = useDyslexiaModeHooks(access);
  const { controlMotion } = useMotionControlHook(access);
  const { _onChangeProduct } = useChangeProductHook(access);
  const { syncLtoBSettings } = useSyncLocalToBackendAppAccess();

  const { accessColorMode, fontStyle } = access.appAccessSettings?.appAppearance ?? {};
  const mode = storedMode ?? (isDark ? "Dark" : "Light");
  const isDyslexia = isFontStyleDyslexia(fontStyle);

  const sync = (change: PreferencesBody) => {
    const { email } = store.getState().Dashboard.axProfile;
    if (email) void syncLtoBSettings({ body: { email, ...change }, from: "AppearanceSettings" });
  };

  return [
    {
      title: t("menu:ColorMode"),
      choices: modes.map(({ name, is }) => ({
        label: t(name),
        isChosen: is(mode),
        choose() {
          const label = t(name);
          setMode(label);
          handleColorModeChange(label);
          sync({ colorMode: label.toLowerCase() });
        },
      })),
    },
    {
      title: t("menu:AccessibilityColorMode"),
      choices: filters.map((value) => ({
        label: t(`menu:${value}`),
        isChosen: value === (filters.find((filter) => filter === accessColorMode) ?? "None"),
        choose() {
          const selectedcolorIndex = modes.findIndex(({ is }) => is(mode));
          void accessColorChange({ setDefaultTheme: access.setDefaultTheme, value, selectedcolorIndex });
          sync({ disabilityFilter: value.toLowerCase() });
        },
      })),
    },
    {
      title: t("menu:TextSize"),
      choices: textSizes.map(({ name, scale, sent }) => ({
        label: t(`menu:${name}`),
        isChosen: scale === fontSize,
        choose() {
          handleSliderChange(scale);
          sync({ fontSize: sent });
        },
      })),
    },
    {
      title: t("menu:DyslexiaMode"),
      choices: [true, false].map((isOn) => ({
        label: t(isOn ? "menu:On" : "menu:Off"),
        isChosen: isOn === isDyslexia,
        choose() {
          handleDyslexiaModeChange(isOn);
          sync({ dyslexiaMode: isOn ? "enabled" : "disabled" });
        },
      })),
    },
    {
      title: t("menu:MotionSettings"),
      choices: motions.map(({ name, is, isRemoved, sent }) => ({
        label: t(name),
        isChosen: is(storedMotion ?? "On"),
        choose() {
          setMotion(t(name));
          controlMotion({ motionRemoveSetting: { value: isRemoved, label: t(name) } });
          sync({ reducedMotion: sent });
        },
      })),
    },
    {
      title: t("menu:ProductMode"),
      choices: editionList.map(({ name, product, language: of }) => ({
        label: name,
        isChosen: of === language,
        choose() {
          _onChangeProduct({ value: product });
          sync({ productMode: product });
        },
      })),
    },
  ];
}
