import { pageImageKeys } from "../../data/config/outletPages";
import { S3_BASE_URL } from "../../data/config/settings";

type ImageName = keyof typeof pageImageKeys;

/** Image URLs by name. */
export const pageImages = Object.fromEntries(
  Object.entries(pageImageKeys).map(([name, key]) => [name, S3_BASE_URL + key]),
) as Readonly<Record<ImageName, string>>;
