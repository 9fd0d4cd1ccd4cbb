import { useEffect, useRef } from "react";

import { useTranslation } from "../../i18n/useTranslation";
import { connectivity } from "../../platform/network/connectivity";
import type { ToastMessage } from "../../theme/ShellTheme";

/** Tells the reader when the connection goes and when it is back. */
export function useConnectivityReports(setToastMessage: (message: ToastMessage) => void) {
  const { t } = useTranslation();
  const isOffline = !connectivity.useOnline();
  const wasOffline = useRef(false);

  useEffect(() => {
    if (isOffline === wasOffline.current) return;
    wasOffline.current = isOffline;
    setToastMessage(
      isOffline
        ? { toastMessage: t("messages:10"), showToast: true, toastType: "error" }
        : { toastMessage: t("messages:11"), showToast: true, toastType: "success" },
    );
  }, [isOffline, setToastMessage, t]);

  return isOffline;
}
