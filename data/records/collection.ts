import type { CmsStory } from "./story";

export interface StoryItem {
  id: string;
  type: "story";
  story: CmsStory;
}

export interface CmsCollection {
  id: number | string;
  slug: string;
  name: string;
  summary?: string;
  type?: "collection";
  items?: readonly CollectionItem[];
  "total-count"?: number;
  metadata?: { "cover-image"?: { "cover-image-url"?: string; "cover-image-s3-key"?: string } };
  /** Settings of this collection within its parent collection. */
  "associated-metadata"?: { layout?: string; campaign_id?: number | string };
}

export type CollectionItem = StoryItem | (CmsCollection & { type: "collection" });

/** Response to a bulk request, which fetches the home collection and all collections that it lists, by slug. */
export interface HomeBulkResults {
  results: Readonly<Record<string, CmsCollection>>;
}
