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
import { siteAddress } from "../site";
import { tag } from "../tags";
import type { Draft } from "./elements";
import { nothing } from "./nothing";
import { drawnBy, imageMetadata, picture, type PictureName } from "./pictures";
import { now } from "./time";

interface DraftCard {
  elements: readonly Draft[];
  attributes?: CmsCardAttributes;
  type?: string;
  /** How long ago the card was added. */
  added?: number;
}

export interface Manuscript {
  /** Also the last part of the address; that of a Hindi story begins with "hindi-". */
  id: string;
  headline: string;
  /** The headline on cards, where the story's own would be too long or too quiet. */
  home?: string;
  subheadline?: string;
  summary?: string;
  /** Named above the headline. */
  section: CmsSection;
  /** Further sections that list the story. */
  alsoIn?: readonly CmsSection[];
  by: readonly Person[];
  tags: readonly string[];
  /** The address of a story begins with its year, and keeps it. */
  year?: number;
  /** How long ago. */
  published: number;
  updated?: number;
  picture: PictureName;
  /** The content system has not measured the picture yet. */
  isUnmeasured?: true;
  /** The picture on cards, where it differs. */
  homePicture?: PictureName;
  caption: string;
  credit?: string;
  template?: string;
  bullets?: "123" | "321" | "bullets";
  forSubscribers?: boolean;
  readAloud?: boolean;
  alsoRead?: readonly string[];
  metadata?: CmsStory["metadata"];
  /** Of an event that always lies just ahead: how long after somebody has first opened the story. */
  beginsIn?: number;
  cards: readonly DraftCard[];
}

export interface WrittenStory {
  story: CmsStory;
  beginsIn?: number;
  alsoRead: readonly string[];
}

export const card = (...elements: readonly Draft[]): DraftCard => ({ elements });

/** A card that a subscription appeal follows, for readers who are not subscribers. */
export const cardWithAppeal = (subject: string, ...elements: readonly Draft[]): DraftCard => ({
  elements,
  attributes: { subscriptioncta: ["Yes"], subscriptionappeal: [subject] },
});

type NewsletterTitle = (typeof newsletters)[keyof typeof newsletters]["title"];

export const cardWithNewsletters = (titles: readonly NewsletterTitle[], ...elements: readonly Draft[]): DraftCard => ({
  elements,
  attributes: { newsletter: titles },
});

export const introduction = (...elements: readonly Draft[]): DraftCard => ({ elements, type: "introduction" });

/** An entry of a live blog. One from the future comes so long after somebody has first opened the story. */
export const update = (added: number, ...elements: readonly Draft[]): DraftCard => ({ elements, added });

/** An entry that the live blog's quick navigation lists. */
export const keyEvent = (added: number, ...elements: readonly Draft[]): DraftCard => ({
  elements,
  added,
  attributes: { "key-event": true },
});

const numbered = (elements: readonly Draft[], prefix: string): CmsStoryElement[] =>
  elements.map((element, i) => {
    const id = `${prefix}-${i + 1}`;
    const { "story-elements": parts, ...rest } = element;
    return parts ? { ...rest, id, "story-elements": numbered(parts, id) } : { ...rest, id };
  });

const byline = (person: Person, isHindi: boolean): CmsAuthor => ({
  ...person.record,
  name: isHindi ? person.hindiName : person.record.name,
});

function readingMinutes(cards: readonly CmsCard[]) {
  const words = JSON.stringify(
    cards.flatMap((each) => each["story-elements"] ?? []).map(({ text, metadata }) => [text, metadata]),
  ).split(/\s+/);
  return Math.max(1, Math.round(words.length / 200));
}

export function story(manuscript: Manuscript): WrittenStory {
  const { id, section, alsoIn = [], by, home, homePicture, year = 2026, published, updated = published } = manuscript;
  const isHindi = id.startsWith("hindi-");
  const hero = picture(manuscript.picture);
  const slug = `${year}/${section.slug}/${id}`;
  const authors = by.map((person) => byline(person, isHindi));
  const cards = manuscript.cards.map(({ elements, attributes, type, added = published }, i): CmsCard => ({
    id: `${id}-card-${i + 1}`,
    "card-added-at": now - added,
    ...(type && { "card-type": type }),
    ...(attributes && { metadata: { attributes } }),
    "story-elements": numbered(elements, `${id}-${i + 1}`),
  }));

  return {
    alsoRead: manuscript.alsoRead ?? [],
    beginsIn: manuscript.beginsIn,
    story: {
      id,
      slug,
      url: `${siteAddress}/${slug}`,
      headline: manuscript.headline,
      ...((home || homePicture) && {
        alternative: {
          home: {
            default: {
              ...(home && { headline: home }),
              ...(homePicture && { "hero-image": { "hero-image-s3-key": picture(homePicture).key } }),
            },
          },
        },
      }),
      subheadline: manuscript.subheadline ?? nothing,
      summary: manuscript.summary ?? nothing,
      access: manuscript.forSubscribers ? "subscription" : "public",
      "story-template": manuscript.template ?? "text",
      "bullet-type": manuscript.bullets ?? nothing,
      sections: [section, ...alsoIn],
      authors,
      "author-id": authors[0]?.id,
      "author-name": authors[0]?.name,
      tags: manuscript.tags.map(tag),
      "first-published-at": now - published,
      "published-at": now - updated,
      "last-published-at": now - updated,
      "read-time": readingMinutes(cards),
      "hero-image-s3-key": hero.key,
      "hero-image-metadata": manuscript.isUnmeasured ? nothing : imageMetadata(hero),
      "hero-image-caption": manuscript.caption,
      "hero-image-attribution": manuscript.credit ?? drawnBy[isHindi ? "hi" : "en"],
      metadata: manuscript.metadata ?? nothing,
      ...(manuscript.readAloud && { "story-audio": { "s3-key": `kestoria/read-aloud/${id}.mp3` } }),
      cards,
    },
  };
}
