import { useEffect, useEffectEvent } from "react";

import { versionName } from "../../data/config/build";
import { APP_VERSIONS_URL } from "../../data/config/settings";
import { reportProblem } from "../../data/reportProblem";
import { deviceStorage } from "../../data/storage/deviceStorage";
import { request } from "../../data/store/request";
import { useTranslation } from "../../i18n/useTranslation";
import { subscribeToForeground } from "../../platform/device/appForeground";
import { platformName } from "../../platform/device/platformName";
import { links } from "../../platform/links/links";
import { backHandler } from "../../platform/screen/backHandler";
import { showAlert } from "../../platform/screen/showAlert";
import { isNewerVersion } from "./isNewerVersion";

async function openAppStore(storeUrl: string) {
  await deviceStorage.setItem("@last_update_check_on", new Date().toString()).catch(reportProblem);
  await links.open(storeUrl);
  backHandler.exit();
}

interface AppUpdate {
  version: string;
  storeUrl: string;
}

/** Returns the version in the app store if it is newer than the installed one. */
async function checkForAppUpdate(): Promise<AppUpdate | undefined> {
  if (!APP_VERSIONS_URL) return undefined;
  const { success } = await request("GET_APP_VERSIONS_API", { dontUpdateReducer: true });
  const { version, store_url: storeUrl } = success?.data.data?.[platformName] ?? {};
  return version && storeUrl && isNewerVersion(version, versionName) ? { version, storeUrl } : undefined;
}

/** Asks the user to install a newer version. Asks again if they return from the app store without installing it. */
export function useAppUpdateNudge() {
  const { t } = useTranslation();
  const showUpdateAlert = useEffectEvent(({ version, storeUrl }: AppUpdate, onAccept: () => void) =>
    showAlert(t("nudges:updateTitle"), t("nudges:updateText", { version }), {
      text: t("nudges:update"),
      onPress() {
        onAccept();
        void openAppStore(storeUrl).catch(reportProblem);
      },
    }),
  );

  useEffect(() => {
    /** Update that the user has agreed to install from the app store. */
    let acceptedUpdate: AppUpdate | undefined;
    const promptForUpdate = (availableUpdate: AppUpdate | undefined) =>
      availableUpdate && showUpdateAlert(availableUpdate, () => (acceptedUpdate = availableUpdate));
    checkForAppUpdate().then(promptForUpdate).catch(reportProblem);
    return subscribeToForeground(() => {
      const unfinishedUpdate = acceptedUpdate;
      acceptedUpdate = undefined;
      promptForUpdate(unfinishedUpdate);
    });
  }, []);
}
