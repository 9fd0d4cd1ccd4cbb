import type { CmsSection } from "../../../data/records/story";
import type { PictureName } from "../desk/pictures";
import type { Person } from "../people";

/** What is written once in a language. "{place}", "{n}" and "{was}", the count before, are put in for each report. */
export interface Wording {
  section: CmsSection;
  tags: readonly string[];
  headline: string;
  fact: string;
  /** Any of the first goes with any of the second, in every place and with every count. */
  seen: readonly [string, string, string];
  next: readonly [string, string, string];
}

/** Something ordinary that the newsroom counts again and again, each time elsewhere. */
export interface Serial {
  id: string;
  by: Person;
  pictures: readonly [PictureName, ...PictureName[]];
  /** The least and the most that is ever counted. */
  counts: readonly [number, number];
  /** The count can't go down. */
  grows?: true;
  en: Wording;
  hi: Wording;
}
