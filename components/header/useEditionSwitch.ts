import { useOnline } from "../../data/state/useOnline";
import { useContext } from "react";

import { AppAccessContext } from "../../data/contexts";
import { deviceStorage } from "../../data/storage/deviceStorage";
import { DASHBOARD_REDUCER, useQuery } from "../../data/store";
import { useTranslation } from "../../i18n/useTranslation";
import { mergeAppearance } from "../../theme/appearance/appAccess";
import { editions, type Edition } from "../../theme/appearance/editions";
import { useChangeProductHook } from "../../theme/appearance/useChangeProductHook";
import { useSyncLocalToBackendAppAccess } from "../../theme/appearance/useSyncLocalToBackendAppAccess";
import { useToastHook } from "../../theme/shell/useToastHook";

/** The reader's edition, and the one way to change it. */
export function useEditionSwitch() {
  const access = useContext(AppAccessContext);
  const { t, language } = useTranslation();
  const { axProfile } = useQuery(DASHBOARD_REDUCER, { requiredKey: ["axProfile"] });
  const { errorToast } = useToastHook();
  const isOnline = useOnline();
  const { _onChangeProduct } = useChangeProductHook(access);
  const { syncLtoBSettings } = useSyncLocalToBackendAppAccess();

  return {
    /** Before the first choice it follows the language. */
    edition: access.appAccessSettings?.appAppearance?.currentProduct ?? editions[language].product,

    handleOptionPress(edition: Edition) {
      const { email } = axProfile;
      if (email) void syncLtoBSettings({ body: { email, productMode: edition } });
      if (isOnline) return _onChangeProduct({ value: edition });
      // The choice is kept for the next start; texts and profile follow it only online.
      deviceStorage.setItem("currentProduct", edition).catch(() => undefined);
      mergeAppearance(access, { currentProduct: edition });
      errorToast(t("messages:10"));
    },
  };
}
