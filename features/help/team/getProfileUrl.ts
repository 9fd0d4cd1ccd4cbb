import { webUrls } from "../../../data/config/contacts";
import { isHttpUrl } from "../../../platform/links/linkSchemes";

/** Returns the URL of a social media profile. In the CMS, editors enter either that URL or only a handle. */
export const getProfileUrl = (handleOrUrl: string) =>
  isHttpUrl(handleOrUrl) ? handleOrUrl : `${webUrls.people}/${encodeURIComponent(handleOrUrl.replace(/^@/, ""))}`;
