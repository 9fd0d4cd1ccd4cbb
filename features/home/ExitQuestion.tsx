import { useIsFocused } from "@react-navigation/native";
import { useEffect, useState } from "react";

import { ConfirmModal } from "../../components/overlay/ConfirmModal";
import { useTranslation } from "../../i18n/useTranslation";
import { backKey } from "../../platform/backKey";

/** The back key on the front page asks before it closes the app. */
export function ExitQuestion() {
  const { t } = useTranslation();
  const isFocused = useIsFocused();
  const [isAsked, setIsAsked] = useState(false);

  useEffect(() => {
    if (!isFocused) return;
    return backKey.add(() => {
      setIsAsked(true);
      return true;
    });
  }, [isFocused]);

  return (
    <ConfirmModal
      visible={isAsked}
      title={t("frontPage:exitTitle")}
      subTitle={t("frontPage:exitText")}
      confirmText={t("frontPage:exit")}
      cancelText={t("common:Cancel")}
      onCancel={() => setIsAsked(false)}
      onConfirm={() => {
        setIsAsked(false);
        backKey.exit();
      }}
    />
  );
}
