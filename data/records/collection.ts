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
  /** What the collection above says of this one. */
  "associated-metadata"?: { layout?: string; campaign_id?: number | string };
}

export type CollectionItem = StoryItem | (CmsCollection & { type: "collection" });

/** The front page as the store keeps it: the home collection and, each under its own slug, the collections it lists. */
export interface HomeBulkResults {
  results: Readonly<Record<string, CmsCollection>>;
}
