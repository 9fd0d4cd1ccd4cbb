import { useEffect, useEffectEvent } from "react";

import { versionName } from "../../data/config/build";
import { APP_VERSIONS_URL } from "../../data/config/settings";
import { reportProblem } from "../../data/reportProblem";
import { deviceStorage } from "../../data/storage/deviceStorage";
import { request } from "../../data/store/request";
import { useTranslation } from "../../i18n/useTranslation";
import { onInFront } from "../../platform/device/inFront";
import { platformName } from "../../platform/device/platformName";
import { links } from "../../platform/links/links";
import { backKey } from "../../platform/screen/backKey";
import { systemAlert } from "../../platform/screen/systemAlert";
import { isNewer } from "./isNewer";

async function update(storeUrl: string) {
  await deviceStorage.setItem("@last_update_check_on", new Date().toString()).catch(reportProblem);
  await links.open(storeUrl);
  backKey.exit();
}

interface Newer {
  version: string;
  storeUrl: string;
}

/** The version that the store has and the phone hasn't, with the store's page. */
async function newerVersion(): Promise<Newer | undefined> {
  if (!APP_VERSIONS_URL) return undefined;
  const { success } = await request("GET_APP_VERSIONS_API", { dontUpdateReducer: true });
  const { version, store_url: storeUrl } = success?.data.data?.[platformName] ?? {};
  return version && storeUrl && isNewer(version, versionName) ? { version, storeUrl } : undefined;
}

/**
 * Each start asks whether the store has a newer version, and goes on only with that: who comes back without it is asked
 * again.
 */
export function useAppUpdateNudge() {
  const { t } = useTranslation();
  const ask = useEffectEvent(({ version, storeUrl }: Newer, leave: () => void) =>
    systemAlert(t("nudges:updateTitle"), t("nudges:updateText", { version }), {
      text: t("nudges:update"),
      onPress() {
        leave();
        void update(storeUrl).catch(reportProblem);
      },
    }),
  );

  useEffect(() => {
    /** What the reader has gone to the store for. */
    let missing: Newer | undefined;
    const insist = (newer: Newer | undefined) => newer && ask(newer, () => (missing = newer));
    newerVersion().then(insist).catch(reportProblem);
    return onInFront(() => {
      const still = missing;
      missing = undefined;
      insist(still);
    });
  }, []);
}
