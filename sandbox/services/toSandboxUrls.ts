import { mediaUrl, profilesUrl, siteUrl } from "../content/site";
import type { AppSettings } from "../server/service";

/** Replaces the URLs of Kestoria's website, images and staff profiles with those of the sandbox. */
export function toSandboxUrls(text: string, { BASE_URL, S3_BASE_URL, OTHER_SITES_BASE_URL }: AppSettings) {
  const replacements = [
    [siteUrl, BASE_URL ?? ""],
    [`${mediaUrl}/`, S3_BASE_URL ?? ""],
    [profilesUrl, `${OTHER_SITES_BASE_URL}/people`],
  ] as const;
  return replacements.reduce((result, [originalUrl, sandboxUrl]) => result.replaceAll(originalUrl, sandboxUrl), text);
}
