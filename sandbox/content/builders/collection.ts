/*
 * Turns a short draft of a collection into the record format, all but its id, which the caller has
 * to add. Names of stories and of nested collections become item objects in one list, and a cover
 * name becomes the storage key of that picture.
 */
import { getPicture, type PictureName } from "./pictures";

export type SampleCollectionItem = { story: string } | { collection: string; layout?: string; campaign_id?: number };

export interface SampleCollection {
  id: number;
  slug: string;
  name: string;
  summary?: string;
  metadata?: { "cover-image"?: { "cover-image-s3-key": string } };
  items: readonly SampleCollectionItem[];
}

export interface CollectionDraft {
  slug: string;
  name: string;
  summary?: string;
  cover?: PictureName;
  stories?: readonly string[];
  collections?: readonly (string | { collection: string; layout?: string; campaign_id?: number })[];
}

export function createCollection({
  slug,
  name,
  summary,
  cover,
  stories = [],
  collections = [],
}: CollectionDraft): Omit<SampleCollection, "id"> {
  // Nested collections come before stories, whatever the order in the draft: collections ["a"] and
  // stories ["s"] give [{ collection: "a" }, { story: "s" }]. An empty summary is left out like a
  // missing one.
  return {
    slug,
    name,
    ...(summary && { summary }),
    ...(cover && { metadata: { "cover-image": { "cover-image-s3-key": getPicture(cover).key } } }),
    items: [
      ...collections.map((item) => (typeof item === "string" ? { collection: item } : item)),
      ...stories.map((story) => ({ story })),
    ],
  };
}
