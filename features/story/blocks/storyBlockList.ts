import type { SiteConfig } from "../../../data/records/site";
import type { CmsCard, CmsStory } from "../../../data/records/story";
import { lookUp } from "../../../data/utilities/lookUp";

/**
 * A block of a story's page, below the header: a card, or content between and after the cards. A card is a part of the
 * story's text, such as a chapter or the entry of a live blog.
 */
export type StoryBlock = { key: string } & (
  | { kind: "liveCard"; card: CmsCard; isLastCard: boolean }
  /** `marker` is the number or dot next to the card in a listicle. */
  | { kind: "card"; card: CmsCard; marker?: string }
  | { kind: "newsletters"; titles: readonly string[]; isLiveStory: boolean }
  /** A box that asks the user to subscribe. `appealName` selects its text from `SUBSCRIPTION_APPEALS`. */
  | { kind: "appeal"; appealName: string }
  | { kind: "tags" }
);

interface StoryBlockOptions {
  storyCards?: readonly CmsCard[];
  story: Partial<CmsStory>;
  config?: SiteConfig;
  isSubscribbedUser: boolean;
}

/** Marker for the cards of unnumbered lists. Rendered as a coloured dot. */
export const DOT = "•";

const getAttributes = ({ metadata }: CmsCard) => metadata?.attributes ?? {};
const isListItem = (card: CmsCard) => card["card-type"] !== "introduction" && !getAttributes(card).transcriptcard;

/** Returns the number or dot that is shown next to a card of a listicle. The introduction has none. */
export function getListMarker(card: CmsCard, story: Partial<CmsStory>) {
  if (story["story-template"] !== "listicle" || !isListItem(card)) return undefined;
  const listItems = (story.cards ?? []).filter(isListItem);
  const index = listItems.findIndex(({ id }) => id === card.id);
  const markersByBulletType: Readonly<Record<string, string>> = {
    "123": `${index + 1}.`,
    "321": `${listItems.length - index}.`,
    bullets: DOT,
  };
  return lookUp(markersByBulletType, story["bullet-type"]);
}

/** Returns the newsletters and the subscription appeal that editors have placed below a card. */
function getBlocksBelowCard(card: CmsCard, isLiveStory: boolean, isSubscribbedUser: boolean): StoryBlock[] {
  const { newsletter: titles = [], subscriptioncta, subscriptionappeal } = getAttributes(card);
  const appealName = subscriptioncta?.[0] === "Yes" && !isSubscribbedUser && subscriptionappeal?.[0];
  return [
    ...(titles.length ? [{ kind: "newsletters", key: `${card.id}-newsletters`, titles, isLiveStory } as const] : []),
    ...(appealName ? [{ kind: "appeal", key: `${card.id}-appeal`, appealName } as const] : []),
  ];
}

/** Returns the blocks that render a story's cards. For live blogs, use `getLiveStoryCards`. */
const getStoryCards = (cards: readonly CmsCard[], { story, isSubscribbedUser }: StoryBlockOptions): StoryBlock[] =>
  cards
    .filter((card) => !getAttributes(card).transcriptcard)
    .flatMap((card) => [
      { kind: "card", key: card.id, card, marker: getListMarker(card, story) },
      ...getBlocksBelowCard(card, false, isSubscribbedUser),
    ]);

/** Returns the blocks that render the cards of a live blog. */
const getLiveStoryCards = (cards: readonly CmsCard[], { isSubscribbedUser }: StoryBlockOptions): StoryBlock[] =>
  cards.flatMap((card, index) => [
    { kind: "liveCard", key: card.id, card, isLastCard: index + 1 === cards.length },
    ...getBlocksBelowCard(card, true, isSubscribbedUser),
  ]);

const getCardBlocks = (cards: readonly CmsCard[], options: StoryBlockOptions) =>
  (options.story["story-template"] === "live-blog" ? getLiveStoryCards : getStoryCards)(cards, options);

/** Returns all blocks of a story, ending with its tags. */
export const showStoryCards = (options: StoryBlockOptions): StoryBlock[] => [
  ...getCardBlocks(options.storyCards ?? [], options),
  { kind: "tags", key: "tags" },
];

/** Returns the blocks for users without access: the first cards, or none until the remote `config` has loaded. */
function getIfNoAccess(options: StoryBlockOptions) {
  const visibleCardCount = Number(options.config?.layout?.["no-of-visible-cards-in-a-blocked-story"]);
  return getCardBlocks((options.storyCards ?? []).slice(0, visibleCardCount > 0 ? visibleCardCount : 0), options);
}

/** Returns the blocks of a locked story that the user has access to: all for subscribers, otherwise the first cards. */
export const handleAccess = (options: StoryBlockOptions) =>
  (options.isSubscribbedUser ? showStoryCards : getIfNoAccess)(options);
