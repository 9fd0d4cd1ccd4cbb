import { deviceStorage } from "../../data/storage/deviceStorage";
import { t } from "../../i18n/t";
import { storageAccess } from "../../platform/storage/storageAccess";

const FOLDER = "downloadFolder";

async function pickFolder() {
  if (await storageAccess.pickFolder()) await deviceStorage.setItem(FOLDER, "true");
}

async function hasFolder() {
  if ((await deviceStorage.getItem("idsToData")) || (await deviceStorage.getItem(FOLDER))) return true;
  storageAccess.ask(t("player:folderTitle"), t("player:folderText"), [{ text: t("player:ok"), onPress: pickFolder }]);
  return false;
}

async function hasPermission(tell: (message: string) => void) {
  if (await storageAccess.askPermission()) return true;
  const askAgain = async () => {
    storageAccess.openSettings();
    if (!(await storageAccess.askPermission())) tell(t("messages:18"));
  };
  storageAccess.ask(t("player:storageTitle"), t("player:storageText"), [
    { text: t("player:cancel"), isCancel: true, onPress: () => tell(t("player:downloadCancelled")) },
    { text: t("player:grant"), onPress: askAgain },
  ]);
  return false;
}

/** What Android wants before the first download. A reader who gives it tries again. */
export async function checkStoragePermission(tell: (message: string) => void): Promise<boolean> {
  if (storageAccess.needs === "folder") return hasFolder();
  return storageAccess.needs === "permission" ? hasPermission(tell) : true;
}
