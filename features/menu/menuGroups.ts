import { showSubscription } from "../../data/config/features";
import type { MenuItem } from "../../data/records/site";
import { convertArrayToTree } from "../../data/utilities/lists";
import { platformName } from "../../platform/device/platformName";
import { entryKeys } from "./entryKeys";

function isShown(entry: MenuItem) {
  const { isHide, isSubscriberOnly, isIosHide, isAndroidHide } = entryKeys(entry);
  return !isHide && !(isSubscriberOnly && !showSubscription) && !(platformName === "ios" ? isIosHide : isAndroidHide);
}

/** The entries that this phone shows, each under its heading. */
export const menuGroups = (items: readonly MenuItem[]) =>
  convertArrayToTree(items).map(({ id, title, children }) => ({ id, title, entries: children.filter(isShown) }));
