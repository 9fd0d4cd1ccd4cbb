import { mediaAddress, profilesAddress, siteAddress } from "../content/site";
import type { Settings } from "../server/service";

/** Leads what an answer links to, the outlet's website and the sites beside it, to where they are played. */
export function toSandboxUrls(answer: string, { BASE_URL, S3_BASE_URL, OTHER_SITES_BASE_URL }: Settings) {
  const places = [
    [siteAddress, BASE_URL ?? ""],
    [`${mediaAddress}/`, S3_BASE_URL ?? ""],
    [profilesAddress, `${OTHER_SITES_BASE_URL}/people`],
  ] as const;
  return places.reduce((told, [there, here]) => told.replaceAll(there, here), answer);
}
