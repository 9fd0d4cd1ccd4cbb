import type { CmsSection } from "../../../data/records/story";
import type { PictureName } from "../desk/pictures";
import type { Person } from "../people";

/** Template for the reports in one language. Placeholders: "{place}", "{n}" (count) and "{was}" (previous count). */
export interface Wording {
  section: CmsSection;
  tags: readonly string[];
  headline: string;
  fact: string;
  /** Each report combines one text of `seen` with one of `next`. */
  seen: readonly [string, string, string];
  next: readonly [string, string, string];
}

/** A series of similar reports, each about a count in a different place. */
export interface Series {
  id: string;
  author: Person;
  pictures: readonly [PictureName, ...PictureName[]];
  /** Minimum and maximum. */
  counts: readonly [number, number];
  neverShrinks?: true;
  en: Wording;
  hi: Wording;
}
