import { useContext } from "react";

import { PREFERENCES_BASE_URL } from "../../data/config/settings";
import { AppAccessContext } from "../../data/contexts";
import { under } from "../../data/endpoints/pathSegment";
import { outsideClient } from "../../data/http/apiClient";
import type { PreferencesBody } from "../../data/records/appearance";
import { getDashboard } from "../../data/store/tree";
import { useTranslation } from "../../i18n/useTranslation";
import {
  getCurrAccessColorIndex,
  getCurrColorIndex,
  getCurrColorLabel,
  getCurrDyslexiaStatus,
  getCurrFontSize,
  getCurrRemoveMotionLabel,
} from "../../theme/appearance/converters";
import { editions } from "../../theme/appearance/editions";
import { knownSettings } from "../../theme/appearance/knownSettings";
import { storedPreferences } from "../../theme/appearance/storedPreferences";
import { textSizes } from "../../theme/appearance/textSizes";
import { useChangeAppAccessColor } from "../../theme/appearance/useChangeAppAccessColor";
import { useChangeProductHook } from "../../theme/appearance/useChangeProductHook";
import { useColorModeHooks } from "../../theme/appearance/useColorModeHooks";
import { useDyslexiaModeHooks } from "../../theme/appearance/useDyslexiaModeHooks";
import { useFontControlHooks } from "../../theme/appearance/useFontControlHooks";
import { useMotionControlHook } from "../../theme/appearance/useMotionControlHook";
import { useSyncLocalToBackendAppAccess } from "../../theme/appearance/useSyncLocalToBackendAppAccess";
import { setDefaultTheme } from "./setDefaultTheme";
import { settleSettings, type SettingName } from "./settleSettings";

const preferencesOf = under(`${PREFERENCES_BASE_URL}/preferences/`);

const isText = (value: unknown) => typeof value === "string";
/** A record without these would switch off what the reader needs to read at all. */
const isWhole = ({ disabilityFilter, dyslexiaMode, fontSize, reducedMotion }: PreferencesBody) =>
  [disabilityFilter, dyslexiaMode, fontSize].every(isText) && (isText(reducedMotion) || reducedMotion === null);

/** Brings the reader's settings to this device, and this device's to the others. */
export function useReaderSettings() {
  const access = useContext(AppAccessContext);
  const { language } = useTranslation();
  const { _onChangeProduct } = useChangeProductHook(access);
  const { accessColorChange } = useChangeAppAccessColor(access);
  const { handleColorModeChange } = useColorModeHooks(access);
  const { handleDyslexiaModeChange } = useDyslexiaModeHooks(access);
  const { handleSliderChange } = useFontControlHooks(access);
  const { controlMotion } = useMotionControlHook(access);
  const { syncLtoBSettings } = useSyncLocalToBackendAppAccess();

  const takeOver = (names: readonly SettingName[], body: PreferencesBody) => {
    const motion = getCurrRemoveMotionLabel(body.reducedMotion);
    const changes: Readonly<Record<SettingName, () => void>> = {
      productMode: () => _onChangeProduct({ value: body.productMode || "kesto_en" }),
      disabilityFilter: () =>
        void accessColorChange({
          setDefaultTheme,
          value: getCurrAccessColorIndex(body.disabilityFilter),
          selectedcolorIndex: getCurrColorIndex(body.colorMode),
        }),
      colorMode: () => handleColorModeChange(getCurrColorLabel(body.colorMode)),
      dyslexiaMode: () => handleDyslexiaModeChange(getCurrDyslexiaStatus(body.dyslexiaMode)),
      fontSize: () => handleSliderChange(textSizes[getCurrFontSize(body.fontSize)]?.scale ?? 1),
      reducedMotion: () => controlMotion({ motionRemoveSetting: { label: motion, value: motion.toLowerCase() } }),
    };
    for (const name of names) changes[name]();
  };

  /** What the app does by itself stands in for what was never chosen. */
  const settingsHere = async (): Promise<PreferencesBody> => {
    const chosen = await storedPreferences();
    return {
      productMode: chosen.productMode ?? editions[language].product,
      colorMode: chosen.colorMode ?? "light",
      disabilityFilter: chosen.disabilityFilter ?? "none",
      reducedMotion: chosen.reducedMotion ?? "system",
      dyslexiaMode: chosen.dyslexiaMode ?? "disabled",
      fontSize: chosen.fontSize ?? "medium",
    };
  };

  const syncLocalSettingsToBackend = async (email: string) =>
    syncLtoBSettings({ body: { email, ...(await settingsHere()) } });

  const syncBackendSettingToLocal = async (email: string, body: PreferencesBody) => {
    if (!isWhole(body)) return;
    const sides = { here: await settingsHere(), there: body, known: await knownSettings.get(email) };
    const { taken, unsent, known } = settleSettings(sides);
    await knownSettings.keep({ email, ...known });
    takeOver(taken, { ...body, ...unsent });
    if (Object.keys(unsent).length) await syncLtoBSettings({ body: { email, ...unsent } });
  };

  return {
    /** Goes unheard when the server can't be reached: the next start asks again. */
    async fetchUserAppSettings(email: string | undefined) {
      if (!email) return;
      const answer = await outsideClient
        .get<PreferencesBody>(preferencesOf`${email}`, { validateStatus: () => true })
        .catch(() => undefined);
      if (getDashboard().axProfile.email !== email) return; // somebody else reads by now
      if (answer?.status === 200) await syncBackendSettingToLocal(email, answer.data);
      if (answer?.status === 404) await syncLocalSettingsToBackend(email);
    },
  };
}
