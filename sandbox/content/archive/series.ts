import type { CmsSection } from "../../../data/records/story";
import type { PictureName } from "../builders/pictures";
import type { Person } from "../people";

/**
 * Texts for a series' reports in one language. They contain placeholders: "{place}", "{n}" for the count, and "{was}"
 * for the previous count.
 */
export interface ReportTemplate {
  section: CmsSection;
  tags: readonly string[];
  headline: string;
  fact: string;
  /** Each report has one of these texts, followed by one of `outlooks`. */
  observations: readonly [string, string, string];
  outlooks: readonly [string, string, string];
}

/** A series of similar reports, each about a count in a different place. */
export interface Series {
  id: string;
  author: Person;
  pictures: readonly [PictureName, ...PictureName[]];
  /** Minimum and maximum of the count in a report. */
  countRange: readonly [number, number];
  onlyGrows?: true;
  en: ReportTemplate;
  hi: ReportTemplate;
}
