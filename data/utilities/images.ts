import { DEFAULT_S3_IMG, S3_BASE_URL, S3_DEFALUT_BASE_IMG_URL } from "../config/settings";
import type { CmsCollection } from "../records/collection";
import type { CmsStory } from "../records/story";

/** URL of the placeholder image for stories, collections and campaigns without an image. */
export const DEFAULT_S3_URL = S3_DEFALUT_BASE_IMG_URL + DEFAULT_S3_IMG;

const toImageUrl = (key: string | null | undefined) => (key ? S3_BASE_URL + key : DEFAULT_S3_URL);

interface HeroImageOptions {
  story?: Partial<CmsStory> | null;
  /** True to get the image for the story page. Cards may show a different image. */
  isStoryPage?: boolean;
}

export function getHeroImageUrl({ story, isStoryPage = false }: HeroImageOptions) {
  const cardImageKey = story?.alternative?.home?.default?.["hero-image"]?.["hero-image-s3-key"];
  return toImageUrl((!isStoryPage && cardImageKey) || story?.["hero-image-s3-key"]);
}

interface ImageOptions<Key extends string> {
  story?: { readonly [key in Key]?: string | null } | null;
  /** Field of `story` that contains the S3 key of the image. */
  s3Key?: Key | null;
}

export const getImageUrl = <Key extends string>({ story, s3Key }: ImageOptions<Key>) =>
  toImageUrl(s3Key && story?.[s3Key]);

export function getCoverImageUrl(collection?: Pick<CmsCollection, "metadata"> | null) {
  const cover = collection?.metadata?.["cover-image"];
  return cover?.["cover-image-url"] || toImageUrl(cover?.["cover-image-s3-key"]);
}
