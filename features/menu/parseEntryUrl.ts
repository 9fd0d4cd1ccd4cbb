import type { MenuItem } from "../../data/records/site";

/** Parses the options that editors set in the query string of an entry's URL. */
export function parseEntryUrl({ url }: MenuItem) {
  const query = new URLSearchParams(/\?([^#]*)/.exec(url ?? "")?.[1]);
  const isSet = (name: string) => query.get(name) === "true";
  return {
    route: query.get("route"),
    isHide: isSet("isHide"),
    isSubscriberOnly: isSet("isSubscriberOnly"),
    isIosHide: isSet("isIosHide"),
    isAndroidHide: isSet("isAndroidHide"),
  };
}
