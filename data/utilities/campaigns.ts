import type { CampaignInfo } from "../records/campaign";
import { DEFAULT_S3_URL } from "./images";
import { withoutNulls } from "./withoutNulls";

interface WithDescription {
  /** JSON with details of the campaign, e.g. the URL of its image. */
  description?: string | null;
}

interface ParsedDescription {
  /** Details of the campaign, parsed from the JSON in `description`. */
  parsedInfo: CampaignInfo;
  imageUrl?: string;
  videoId?: string;
}

function parseDescriptionJson(description: string | null | undefined): ParsedDescription {
  if (!description) return { parsedInfo: {}, imageUrl: DEFAULT_S3_URL };
  try {
    const parsedInfo: CampaignInfo = withoutNulls(JSON.parse(description)) ?? {};
    return { parsedInfo, imageUrl: parsedInfo.imageUrl, videoId: parsedInfo.videoId };
  } catch {
    return { parsedInfo: {}, imageUrl: DEFAULT_S3_URL, videoId: "" };
  }
}

/** Parses the campaign's description, which contains JSON, and adds the parsed fields to the campaign. */
export const campaignParser = <Campaign extends WithDescription>(campaign?: Campaign | null) => ({
  ...(campaign as Campaign),
  ...parseDescriptionJson(campaign?.description),
});

/** Returns the URL of the campaign's image. Here, `description` is an object: its JSON has already been parsed. */
export const getCampaignImageUrl = ({ campaign }: { campaign?: { description?: CampaignInfo | null } | null }) =>
  campaign?.description?.imageUrl || DEFAULT_S3_URL;
