import { webUrls } from "../../../data/config/contacts";
import { isHttpUrl } from "../../../platform/links/linkSchemes";

/** The desk enters a profile's address, or the name that it has there. */
export const getProfileUrl = (handle: string) =>
  isHttpUrl(handle) ? handle : `${webUrls.people}/${encodeURIComponent(handle.replace(/^@/, ""))}`;
