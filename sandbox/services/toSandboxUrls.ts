import { mediaAddress, profilesAddress, siteAddress } from "../content/site";
import type { Settings } from "../server/service";

/** Points links to the outlet's website, images and staff profiles to the sandbox. */
export function toSandboxUrls(text: string, { BASE_URL, S3_BASE_URL, OTHER_SITES_BASE_URL }: Settings) {
  const replacements = [
    [siteAddress, BASE_URL ?? ""],
    [`${mediaAddress}/`, S3_BASE_URL ?? ""],
    [profilesAddress, `${OTHER_SITES_BASE_URL}/people`],
  ] as const;
  return replacements.reduce((result, [originalUrl, sandboxUrl]) => result.replaceAll(originalUrl, sandboxUrl), text);
}
