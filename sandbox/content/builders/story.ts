import type { newsletters } from "../../../data/config/outlet";
import type {
  CmsAuthor,
  CmsCard,
  CmsCardAttributes,
  CmsSection,
  CmsStory,
  CmsStoryElement,
} from "../../../data/records/story";
import type { Person } from "../people";
import { siteUrl } from "../site";
import { createTag } from "../tags";
import type { ElementDraft } from "./elements";
import { nullField } from "./nullField";
import { defaultCredit, toImageMetadata, getPicture, type PictureName } from "./pictures";
import { sandboxStartTime } from "./time";

interface CardDraft {
  elements: readonly ElementDraft[];
  attributes?: CmsCardAttributes;
  type?: string;
  /** Milliseconds since the card was added. */
  addedAgo?: number;
}

export interface StoryDraft {
  /** Also the last segment of the URL. Starts with "hindi-" for Hindi stories. */
  id: string;
  headline: string;
  /** Shorter headline for cards. */
  cardHeadline?: string;
  subheadline?: string;
  summary?: string;
  /** Section whose name appears above the headline. */
  section: CmsSection;
  otherSections?: readonly CmsSection[];
  authors: readonly Person[];
  tags: readonly string[];
  /** Year in the story's URL. */
  year?: number;
  /** Milliseconds since the publication. */
  publishedAgo: number;
  updatedAgo?: number;
  picture: PictureName;
  /** If true, the response doesn't contain the size of the picture. */
  hasNoImageSize?: true;
  cardPicture?: PictureName;
  caption: string;
  credit?: string;
  template?: string;
  bullets?: "123" | "321" | "bullets";
  isForSubscribers?: boolean;
  hasAudio?: boolean;
  alsoRead?: readonly string[];
  metadata?: CmsStory["metadata"];
  /** For live events: milliseconds between the first request of the story and the start of the event. */
  startsIn?: number;
  cards: readonly CardDraft[];
}

export interface SampleStory {
  story: CmsStory;
  startsIn?: number;
  alsoRead: readonly string[];
}

export const card = (...elements: readonly ElementDraft[]): CardDraft => ({ elements });

/** Creates a card after which users without a subscription are asked to subscribe. */
export const cardWithAppeal = (subject: string, ...elements: readonly ElementDraft[]): CardDraft => ({
  elements,
  attributes: { subscriptioncta: ["Yes"], subscriptionappeal: [subject] },
});

type NewsletterTitle = (typeof newsletters)[keyof typeof newsletters]["title"];

export const cardWithNewsletters = (
  titles: readonly NewsletterTitle[],
  ...elements: readonly ElementDraft[]
): CardDraft => ({
  elements,
  attributes: { newsletter: titles },
});

export const introduction = (...elements: readonly ElementDraft[]): CardDraft => ({ elements, type: "introduction" });

/**
 * Creates an entry of a live blog. `addedAgo` is in milliseconds. An entry with a negative value appears that long
 * after the story was first requested.
 */
export const liveEntry = (addedAgo: number, ...elements: readonly ElementDraft[]): CardDraft => ({
  elements,
  addedAgo,
});

/** Creates an entry that the live blog also lists under its key events. */
export const keyEvent = (addedAgo: number, ...elements: readonly ElementDraft[]): CardDraft => ({
  elements,
  addedAgo,
  attributes: { "key-event": true },
});

const addIds = (elements: readonly ElementDraft[], prefix: string): CmsStoryElement[] =>
  elements.map((element, i) => {
    const id = `${prefix}-${i + 1}`;
    const { "story-elements": nestedElements, ...rest } = element;
    return nestedElements ? { ...rest, id, "story-elements": addIds(nestedElements, id) } : { ...rest, id };
  });

const toAuthor = (person: Person, isHindi: boolean): CmsAuthor => ({
  ...person.record,
  name: isHindi ? person.hindiName : person.record.name,
});

function getReadingMinutes(cards: readonly CmsCard[]) {
  const words = JSON.stringify(
    cards.flatMap((cmsCard) => cmsCard["story-elements"] ?? []).map(({ text, metadata }) => [text, metadata]),
  ).split(/\s+/);
  return Math.max(1, Math.round(words.length / 200));
}

export function createStory(draft: StoryDraft): SampleStory {
  const {
    id,
    section,
    otherSections = [],
    authors: people,
    cardHeadline,
    cardPicture,
    year = 2026,
    publishedAgo,
    updatedAgo = publishedAgo,
  } = draft;
  const isHindi = id.startsWith("hindi-");
  const heroImage = getPicture(draft.picture);
  const slug = `${year}/${section.slug}/${id}`;
  const authors = people.map((person) => toAuthor(person, isHindi));
  const cards = draft.cards.map(({ elements, attributes, type, addedAgo = publishedAgo }, i): CmsCard => ({
    id: `${id}-card-${i + 1}`,
    "card-added-at": sandboxStartTime - addedAgo,
    ...(type && { "card-type": type }),
    ...(attributes && { metadata: { attributes } }),
    "story-elements": addIds(elements, `${id}-${i + 1}`),
  }));

  return {
    alsoRead: draft.alsoRead ?? [],
    startsIn: draft.startsIn,
    story: {
      id,
      slug,
      url: `${siteUrl}/${slug}`,
      headline: draft.headline,
      ...((cardHeadline || cardPicture) && {
        alternative: {
          home: {
            default: {
              ...(cardHeadline && { headline: cardHeadline }),
              ...(cardPicture && { "hero-image": { "hero-image-s3-key": getPicture(cardPicture).key } }),
            },
          },
        },
      }),
      subheadline: draft.subheadline ?? nullField,
      summary: draft.summary ?? nullField,
      access: draft.isForSubscribers ? "subscription" : "public",
      "story-template": draft.template ?? "text",
      "bullet-type": draft.bullets ?? nullField,
      sections: [section, ...otherSections],
      authors,
      "author-id": authors[0]?.id,
      "author-name": authors[0]?.name,
      tags: draft.tags.map(createTag),
      "first-published-at": sandboxStartTime - publishedAgo,
      "published-at": sandboxStartTime - updatedAgo,
      "last-published-at": sandboxStartTime - updatedAgo,
      "read-time": getReadingMinutes(cards),
      "hero-image-s3-key": heroImage.key,
      "hero-image-metadata": draft.hasNoImageSize ? nullField : toImageMetadata(heroImage),
      "hero-image-caption": draft.caption,
      "hero-image-attribution": draft.credit ?? defaultCredit[isHindi ? "hi" : "en"],
      metadata: draft.metadata ?? nullField,
      ...(draft.hasAudio && { "story-audio": { "s3-key": `kestoria/read-aloud/${id}.mp3` } }),
      cards,
    },
  };
}
