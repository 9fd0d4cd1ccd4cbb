/*
 * Assembles complete sample stories from compact drafts. Small helpers create the cards, and
 * `story` then fills in everything that can be derived: ids, URL, language, timestamps, reading
 * time and picture data. Drafts give times as ages in milliseconds, which are subtracted from the
 * one moment at which the sandbox started, so that all dates stay consistent. The id decides the
 * language, and the ids of cards and elements follow from it and from their position.
 */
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
import { tag } from "../tags";
import type { ElementDraft } from "./elements";
import { nullField } from "./nullField";
import { defaultCredit, imageMetadata, picture, type PictureName } from "./pictures";
import { now } from "./time";

interface CardDraft {
  elements: readonly ElementDraft[];
  attributes?: CmsCardAttributes;
  type?: string;
  /** Milliseconds since the card was added. */
  added?: number;
}

export interface StoryDraft {
  /** Also the last segment of the URL. Starts with "hindi-" for Hindi stories. */
  id: string;
  headline: string;
  /** Shorter headline for cards. */
  cardHeadline?: string;
  subheadline?: string;
  summary?: string;
  /** Shown above the headline. */
  section: CmsSection;
  /** Other sections that contain the story. */
  alsoIn?: readonly CmsSection[];
  /**
   * The first one also supplies the story's single author id and name, so the order matters.
   */
  authors: readonly Person[];
  tags: readonly string[];
  /** First segment of the URL. */
  year?: number;
  /** Milliseconds since the publication. */
  published: number;
  /**
   * Milliseconds since the last update. Defaults to `published`, and is smaller than it for a
   * story that was updated later.
   */
  updated?: number;
  picture: PictureName;
  /** Omits the size of the picture. */
  isUnmeasured?: true;
  /**
   * Replaces the main picture in the alternative version for cards. It works with or without
   * `cardHeadline`.
   */
  cardPicture?: PictureName;
  caption: string;
  credit?: string;
  template?: string;
  bullets?: "123" | "321" | "bullets";
  forSubscribers?: boolean;
  readAloud?: boolean;
  alsoRead?: readonly string[];
  metadata?: CmsStory["metadata"];
  /** Milliseconds between the first request of the story and the event that it announces. */
  startsIn?: number;
  cards: readonly CardDraft[];
}

/**
 * Keeps beside the story what can't be written into it yet: `startsIn` counts from the first
 * request, which hasn't happened when the story is built.
 */
export interface SampleStory {
  story: CmsStory;
  startsIn?: number;
  alsoRead: readonly string[];
}

export const card = (...elements: readonly ElementDraft[]): CardDraft => ({ elements });

/** A card that is followed by a subscription appeal for users without a subscription. */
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

/** An entry of a live blog. With a negative `added`, it appears that long after the first request of the story. */
export const update = (added: number, ...elements: readonly ElementDraft[]): CardDraft => ({ elements, added });

/** An entry that the live blog lists under its key events. */
export const keyEvent = (added: number, ...elements: readonly ElementDraft[]): CardDraft => ({
  elements,
  added,
  attributes: { "key-event": true },
});

/**
 * Numbers elements from 1 and passes each id on as the prefix of its parts. The first element of
 * the second card of "delta-soil" is "delta-soil-2-1", and the third picture in it
 * "delta-soil-2-1-3". Inserting an element changes the ids of those after it.
 */
const addIds = (elements: readonly ElementDraft[], prefix: string): CmsStoryElement[] =>
  elements.map((element, i) => {
    const id = `${prefix}-${i + 1}`;
    // The parts are taken out because they still lack ids. An element without parts doesn't get
    // the key at all.
    const { "story-elements": parts, ...rest } = element;
    return parts ? { ...rest, id, "story-elements": addIds(parts, id) } : { ...rest, id };
  });

/**
 * Copies the record, so that the Hindi name doesn't change the person that other stories share.
 */
const toAuthor = (person: Person, isHindi: boolean): CmsAuthor => ({
  ...person.record,
  name: isHindi ? person.hindiName : person.record.name,
});

function getReadingMinutes(cards: readonly CmsCard[]) {
  // Serializes text and metadata together, so that questions, answers and quotes count as well.
  // The result is an estimate: tags with attributes add words, and the parts of composites are
  // left out.
  const words = JSON.stringify(
    cards.flatMap((each) => each["story-elements"] ?? []).map(({ text, metadata }) => [text, metadata]),
  ).split(/\s+/);
  // Assumes 200 words a minute. 500 words give 2.5, rounded to 3, and 90 words give 0, raised to
  // 1.
  return Math.max(1, Math.round(words.length / 200));
}

export function story(draft: StoryDraft): SampleStory {
  const {
    id,
    section,
    alsoIn = [],
    authors: people,
    cardHeadline,
    cardPicture,
    year = 2026,
    published,
    updated = published,
  } = draft;
  // This prefix selects the authors' names and the default credit, and it puts "hindi" into the
  // URL.
  const isHindi = id.startsWith("hindi-");
  const hero = picture(draft.picture);
  const slug = `${year}/${section.slug}/${id}`;
  const authors = people.map((person) => toAuthor(person, isHindi));
  // A card without its own age gets the time of publication. A negative age gives a time in the
  // future: -60000 is one minute after the start. Card ids contain "-card-", which sets them apart
  // from the ids of elements.
  const cards = draft.cards.map(({ elements, attributes, type, added = published }, i): CmsCard => ({
    id: `${id}-card-${i + 1}`,
    "card-added-at": now - added,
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
              ...(cardPicture && { "hero-image": { "hero-image-s3-key": picture(cardPicture).key } }),
            },
          },
        },
      }),
      subheadline: draft.subheadline ?? nullField,
      summary: draft.summary ?? nullField,
      access: draft.forSubscribers ? "subscription" : "public",
      "story-template": draft.template ?? "text",
      "bullet-type": draft.bullets ?? nullField,
      sections: [section, ...alsoIn],
      authors,
      "author-id": authors[0]?.id,
      "author-name": authors[0]?.name,
      tags: draft.tags.map(tag),
      "first-published-at": now - published,
      "published-at": now - updated,
      "last-published-at": now - updated,
      "read-time": getReadingMinutes(cards),
      "hero-image-s3-key": hero.key,
      "hero-image-metadata": draft.isUnmeasured ? nullField : imageMetadata(hero),
      "hero-image-caption": draft.caption,
      "hero-image-attribution": draft.credit ?? defaultCredit[isHindi ? "hi" : "en"],
      metadata: draft.metadata ?? nullField,
      ...(draft.readAloud && { "story-audio": { "s3-key": `kestoria/read-aloud/${id}.mp3` } }),
      cards,
    },
  };
}
