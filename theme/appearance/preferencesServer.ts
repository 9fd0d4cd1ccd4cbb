import { PREFERENCES_BASE_URL } from "../../data/config/settings";
import { thirdPartyClient } from "../../data/http/apiClient";
import type { PreferencesBody } from "../../data/records/appearance";
import { syncedSettings } from "./syncedSettings";

interface SyncRequest {
  body: PreferencesBody;
  /** Who asks. */
  from?: string;
}

/** Other devices take the settings from there. A failure goes unheard: the next start tries again. */
export async function syncLtoBSettings({ body }: SyncRequest) {
  if (!Object.keys(body).length) return;
  await thirdPartyClient
    .post(`${PREFERENCES_BASE_URL}/preferences`, body)
    .then(() => syncedSettings.save(body))
    .catch(() => undefined);
}
