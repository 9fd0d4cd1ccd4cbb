import { webUrls } from "../../../data/config/contacts";
import { isHttpUrl } from "../../../platform/links/linkSchemes";

/** Editors enter either a profile URL or a handle. */
export const getProfileUrl = (handle: string) =>
  isHttpUrl(handle) ? handle : `${webUrls.people}/${encodeURIComponent(handle.replace(/^@/, ""))}`;
