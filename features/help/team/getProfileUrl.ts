import { webUrls } from "../../../data/config/contacts";
import { isHttpUrl } from "../../../platform/links/linkSchemes";

/** Returns the URL of a social media profile. In the CMS, editors enter either that URL or only a handle. */
export const getProfileUrl = (handle: string) =>
  isHttpUrl(handle) ? handle : `${webUrls.people}/${encodeURIComponent(handle.replace(/^@/, ""))}`;
