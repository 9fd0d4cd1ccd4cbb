import type { MenuItem } from "../../data/records/site";

/** What the editors ask of the app in the address of an entry. */
export function parseEntryUrl({ url }: MenuItem) {
  const query = new URLSearchParams(/\?([^#]*)/.exec(url ?? "")?.[1]);
  const isSet = (name: string) => query.get(name) === "true";
  return {
    /** The screen to open. */
    route: query.get("route"),
    isHide: isSet("isHide"),
    isSubscriberOnly: isSet("isSubscriberOnly"),
    isIosHide: isSet("isIosHide"),
    isAndroidHide: isSet("isAndroidHide"),
  };
}
