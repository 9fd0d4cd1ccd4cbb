import { MoEngage } from "../../data/engagement/MoEngage";
import { saveReaderProfile } from "../../data/saveReaderProfile";
import { deviceStorage } from "../../data/storage/deviceStorage";
import { lookUp } from "../../data/utilities/lookUp";
import { changeLanguage } from "../../i18n/i18n";
import { mergeAppearance, type AppAccess } from "./appAccess";

const languages = { kesto_en: "en", kesto_hi: "hi" } as const;
type Edition = keyof typeof languages;

/** Offline copies that hold the other edition's podcasts. */
const copies = ["podcast_shows", "podcast_episide"];

/** The edition, and the app's language with it. */
export function useChangeProductHook(access: AppAccess) {
  return {
    /** The name may come from a server: one that names no edition changes nothing. */
    _onChangeProduct({ value }: { value: string }) {
      const language = lookUp(languages, value);
      if (!language) return;
      deviceStorage.setItem("currentProduct", value).catch(() => undefined);
      mergeAppearance(access, { currentProduct: value as Edition });
      MoEngage.setCustomUserAttribute("language_setting", language);
      MoEngage.captureEvent(MoEngage.Events.APP_PRODUCT_MODE_CHANGE, { language });
      saveReaderProfile({ language });
      changeLanguage(language);
      for (const copy of copies) deviceStorage.removeItem(copy).catch(() => undefined);
    },
  };
}
