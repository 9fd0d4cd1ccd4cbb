import { showSubscription } from "../../data/config/features";
import type { MenuItem } from "../../data/records/site";
import { convertArrayToTree } from "../../data/utilities/lists";
import { platformName } from "../../platform/device/platformName";
import { parseEntryUrl } from "./parseEntryUrl";

function isEntryShown(entry: MenuItem) {
  const { isHide, isSubscriberOnly, isIosHide, isAndroidHide } = parseEntryUrl(entry);
  return !isHide && !(isSubscriberOnly && !showSubscription) && !(platformName === "ios" ? isIosHide : isAndroidHide);
}

/** Groups the menu entries by heading. Leaves out entries that are hidden on the phone's operating system. */
export const getMenuGroups = (items: readonly MenuItem[]) =>
  convertArrayToTree(items).map(({ id, title, children }) => ({ id, title, entries: children.filter(isEntryShown) }));
