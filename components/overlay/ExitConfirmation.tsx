import { useIsFocused, useNavigation } from "@react-navigation/native";
import { useEffect, useEffectEvent, useState } from "react";

import { playerResetEvent } from "../../data/session/sessionEvents";
import { useTranslation } from "../../i18n/useTranslation";
import { backHandler } from "../../platform/screen/backHandler";
import { ConfirmModal } from "./ConfirmModal";

/**
 * Asks for confirmation before the system's back button closes the app. Calls `onBack` first, which returns true if it
 * has handled the press.
 */
export function ExitConfirmation({ onBack }: { onBack?: () => boolean }) {
  const { t } = useTranslation();
  const { canGoBack, goBack } = useNavigation();
  const isFocused = useIsFocused();
  const [isVisible, setIsVisible] = useState(false);

  const handleBack = useEffectEvent(() => {
    if (onBack?.()) return true;
    if (canGoBack())
      goBack(); // a link has opened this screen above another one
    else setIsVisible(true);
    return true;
  });
  useEffect(() => {
    if (!isFocused) return;
    const removeHandler = backHandler.add(() => handleBack());
    return () => {
      removeHandler();
      setIsVisible(false); // closes the dialog if a link opens another screen
    };
  }, [isFocused]);

  return (
    <ConfirmModal
      visible={isVisible}
      title={t("frontPage:exitTitle")}
      subTitle={t("frontPage:exitText")}
      confirmText={t("frontPage:exit")}
      cancelText={t("common:Cancel")}
      onCancel={() => setIsVisible(false)}
      onConfirm={async () => {
        await playerResetEvent.emit();
        setIsVisible(false);
        backHandler.exit();
      }}
    />
  );
}
