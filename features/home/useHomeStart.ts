import { useEffect } from "react";

import { requestNotificationPermission } from "../../data/engagement/requestNotificationPermission";

/** What the front page settles once, as it opens: whether messages may be shown. */
export function useHomeStart() {
  useEffect(() => void requestNotificationPermission(), []);
}
