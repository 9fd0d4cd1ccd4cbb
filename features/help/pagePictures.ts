import { pagePictureKeys } from "../../data/config/outletPages";
import { S3_BASE_URL } from "../../data/config/settings";

type Name = keyof typeof pagePictureKeys;

/** The pictures of these pages, by address. */
export const pagePictures = Object.fromEntries(
  Object.entries(pagePictureKeys).map(([name, key]) => [name, S3_BASE_URL + key]),
) as Readonly<Record<Name, string>>;
