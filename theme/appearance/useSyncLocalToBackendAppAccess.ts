import { PREFERENCES_BASE_URL } from "../../data/config/settings";
import { outsideClient } from "../../data/http/apiClient";
import type { PreferencesBody } from "../../data/records/appearance";
import { knownSettings } from "./knownSettings";
import { inEnglish } from "./words";

interface Change {
  body: PreferencesBody;
  /** Who asks. */
  from?: string;
}

/** Other devices take the settings from the preferences server. A failure goes unheard: the next start tries again. */
async function syncLtoBSettings({ body }: Change) {
  if (!Object.keys(body).length) return;
  const { colorMode, disabilityFilter } = body;
  const sent = { ...body, colorMode: inEnglish(colorMode), disabilityFilter: inEnglish(disabilityFilter) };
  await outsideClient
    .post(`${PREFERENCES_BASE_URL}/preferences`, sent)
    .then(() => knownSettings.keep(sent))
    .catch(() => undefined);
}

const operations = { syncLtoBSettings };
export const useSyncLocalToBackendAppAccess = () => operations;
