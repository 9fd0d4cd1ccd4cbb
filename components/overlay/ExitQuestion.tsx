import { useIsFocused, useNavigation } from "@react-navigation/native";
import { useEffect, useEffectEvent, useState } from "react";

import { playerReset } from "../../data/session/moments";
import { useTranslation } from "../../i18n/useTranslation";
import { backKey } from "../../platform/screen/backKey";
import { ConfirmModal } from "./ConfirmModal";

/**
 * On a screen that nothing leads back from, the back key asks before it closes the app. `onBack` is asked first, and
 * answers true when there was something else to go back to.
 */
export function ExitQuestion({ onBack }: { onBack?: () => boolean }) {
  const { t } = useTranslation();
  const { canGoBack, goBack } = useNavigation();
  const isFocused = useIsFocused();
  const [isAsked, setIsAsked] = useState(false);

  const leave = useEffectEvent(() => {
    if (onBack?.()) return true;
    if (canGoBack())
      goBack(); // a link has opened this screen above another one
    else setIsAsked(true);
    return true;
  });
  useEffect(() => {
    if (!isFocused) return;
    const forget = backKey.add(() => leave());
    return () => {
      forget();
      setIsAsked(false); // a link has opened another screen
    };
  }, [isFocused]);

  return (
    <ConfirmModal
      visible={isAsked}
      title={t("frontPage:exitTitle")}
      subTitle={t("frontPage:exitText")}
      confirmText={t("frontPage:exit")}
      cancelText={t("common:Cancel")}
      onCancel={() => setIsAsked(false)}
      onConfirm={async () => {
        await playerReset.reach();
        setIsAsked(false);
        backKey.exit();
      }}
    />
  );
}
