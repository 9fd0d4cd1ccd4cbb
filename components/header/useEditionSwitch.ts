import { chosenAppearance } from "../../data/state/globalState";
import { useOnline } from "../../data/state/useOnline";
import { useTranslation } from "../../i18n/useTranslation";
import { changeAndSyncSetting, saveSetting } from "../../theme/appearance/changeSetting";
import { editions, type Edition } from "../../theme/appearance/editions";
import { useToastHook } from "../../theme/shell/useToastHook";

/** The reader's edition, and the one way to change it. */
export function useEditionSwitch() {
  const { t, language } = useTranslation();
  const { errorToast } = useToastHook();
  const isOnline = useOnline();

  return {
    /** Before the first choice it follows the language. */
    edition: chosenAppearance.useValue().productMode ?? editions[language].product,

    handleOptionPress(edition: Edition) {
      if (isOnline) return changeAndSyncSetting("productMode", edition);
      // The next start with a connection brings its texts and stories, and tells the reader's other devices.
      saveSetting("productMode", edition).catch(() => undefined);
      errorToast(t("messages:10"));
    },
  };
}
