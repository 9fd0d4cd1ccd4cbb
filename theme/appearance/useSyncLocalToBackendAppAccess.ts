import { PREFERENCES_BASE_URL } from "../../data/config/settings";
import { outsideClient } from "../../data/http/apiClient";
import type { PreferencesBody } from "../../data/records/appearance";
import { inEnglish } from "./words";

interface Change {
  body: PreferencesBody;
  /** Who asks. */
  from?: string;
}

/** Other devices take the settings from the preferences server. A failure goes unheard: the next change tries again. */
async function syncLtoBSettings({ body }: Change) {
  if (!Object.keys(body).length) return;
  const { colorMode, disabilityFilter } = body;
  const sent = { ...body, colorMode: inEnglish(colorMode), disabilityFilter: inEnglish(disabilityFilter) };
  await outsideClient.post(`${PREFERENCES_BASE_URL}/preferences`, sent).catch(() => undefined);
}

const operations = { syncLtoBSettings };
export const useSyncLocalToBackendAppAccess = () => operations;
