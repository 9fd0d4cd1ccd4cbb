import { useEffect, useEffectEvent, useRef } from "react";

import { useOnline } from "../../data/state/useOnline";
import { useTranslation } from "../../i18n/useTranslation";
import { useToastHook } from "../../theme/shell/useToastHook";

/** Tells the reader when the connection goes and when it is back. */
export function useConnectivityReports() {
  const { t } = useTranslation();
  const { successToast, errorToast } = useToastHook();
  const isOnline = useOnline();
  const wasOnline = useRef(true);

  const tell = useEffectEvent(() => (isOnline ? successToast(t("messages:11")) : errorToast(t("messages:10"))));
  useEffect(() => {
    if (isOnline === wasOnline.current) return;
    wasOnline.current = isOnline;
    tell();
  }, [isOnline]);
}
