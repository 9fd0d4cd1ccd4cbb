import { chosenAppearance } from "../../data/state/globalState";
import { errorToast } from "../../data/state/toasts";
import { useOnline } from "../../data/state/useOnline";
import { useTranslation } from "../../i18n/useTranslation";
import { changeAndSyncSetting, saveSetting } from "../../theme/appearance/changeSetting";
import { editions, type Edition } from "../../theme/appearance/editions";

/** Returns the user's edition and a function to change it. */
export function useEditionSwitch() {
  const { t, language } = useTranslation();
  const isOnline = useOnline();

  return {
    /** Matches the app's language until the user selects an edition. */
    edition: chosenAppearance.useValue().productMode ?? editions[language].id,

    handleOptionPress(edition: Edition) {
      if (isOnline) return changeAndSyncSetting("productMode", edition);
      // Offline, only save the edition. The next launch with a connection loads the edition's texts and stories, and
      // syncs the setting.
      saveSetting("productMode", edition).catch(() => undefined);
      errorToast(t("messages:10"));
    },
  };
}
