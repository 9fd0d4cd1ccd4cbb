import { PREFERENCES_BASE_URL } from "../../data/config/settings";
import { outsideClient } from "../../data/http/apiClient";
import type { PreferencesBody } from "../../data/records/appearance";
import { knownSettings } from "./knownSettings";

interface Change {
  body: PreferencesBody;
  /** Who asks. */
  from?: string;
}

/** Other devices take the settings from there. A failure goes unheard: the next start tries again. */
export async function syncLtoBSettings({ body }: Change) {
  if (!Object.keys(body).length) return;
  await outsideClient
    .post(`${PREFERENCES_BASE_URL}/preferences`, body)
    .then(() => knownSettings.keep(body))
    .catch(() => undefined);
}
