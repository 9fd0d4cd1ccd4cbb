import { MoEngage } from "../../data/engagement/MoEngage";
import { saveReaderProfile } from "../../data/session/saveReaderProfile";
import { deviceStorage } from "../../data/storage/deviceStorage";
import { changeLanguage } from "../../i18n/i18n";
import { mergeAppearance, type AppAccess } from "./appAccess";
import { editionList } from "./editions";

/** The edition, and the app's language with it. */
export function useChangeProductHook(access: AppAccess) {
  return {
    /** The name may come from a server: one that names no edition changes nothing. */
    _onChangeProduct({ value }: { value: string }) {
      const edition = editionList.find(({ product }) => product === value);
      if (!edition) return;
      const { product, language } = edition;
      deviceStorage.setItem("currentProduct", product).catch(() => undefined);
      mergeAppearance(access, { currentProduct: product });
      MoEngage.setCustomUserAttribute("language_setting", language);
      MoEngage.captureEvent(MoEngage.Events.APP_PRODUCT_MODE_CHANGE, { language });
      saveReaderProfile({ language });
      changeLanguage(language);
      deviceStorage.forget("edition").catch(() => undefined);
    },
  };
}
