/*
 * Turns a short draft into a collection as the content service stores it, except for the id, which
 * the caller has to add. Members can be given as bare slugs and story ids.
 */
import { picture, type PictureName } from "./pictures";

export type SeedItem = { story: string } | { collection: string; layout?: string; campaign_id?: number };

export interface SeedCollection {
  id: number;
  slug: string;
  name: string;
  summary?: string;
  metadata?: { "cover-image"?: { "cover-image-s3-key": string } };
  items: readonly SeedItem[];
}

export interface CollectionDraft {
  slug: string;
  name: string;
  summary?: string;
  cover?: PictureName;
  stories?: readonly string[];
  collections?: readonly (string | { collection: string; layout?: string; campaign_id?: number })[];
}

export function collection({
  slug,
  name,
  summary,
  cover,
  stories = [],
  collections = [],
}: CollectionDraft): Omit<SeedCollection, "id"> {
  // Nested collections come before stories, whatever the order in the draft. An empty summary or a
  // missing cover leaves its key out entirely. The bare slug "downstream" becomes { collection:
  // "downstream" }.
  return {
    slug,
    name,
    ...(summary && { summary }),
    ...(cover && { metadata: { "cover-image": { "cover-image-s3-key": picture(cover).key } } }),
    items: [
      ...collections.map((member) => (typeof member === "string" ? { collection: member } : member)),
      ...stories.map((story) => ({ story })),
    ],
  };
}
