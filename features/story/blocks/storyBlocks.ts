import type { SiteConfig } from "../../../data/records/site";
import type { CmsCard, CmsStory } from "../../../data/records/story";
import { lookUp } from "../../../data/utilities/lookUp";

/** What stands under a story's header, in order. */
export type StoryBlock = { key: string } & (
  | { kind: "card"; card: CmsCard; marker?: string }
  | { kind: "liveCard"; card: CmsCard; isLastCard: boolean }
  | { kind: "newsletters"; titles: readonly string[]; isLive: boolean }
  | { kind: "appeal"; name: string }
  | { kind: "tags" }
);

interface Assembly {
  storyCards?: readonly CmsCard[];
  story: Partial<CmsStory>;
  config?: SiteConfig;
  isSubscribbedUser: boolean;
}

/** Stands for the dot of an unnumbered list. */
export const DOT = "•";

const attributesOf = ({ metadata }: CmsCard) => metadata?.attributes ?? {};
const isListed = (card: CmsCard) => card["card-type"] !== "introduction" && !attributesOf(card).transcriptcard;

/** The sign beside a card of a listicle. The introduction has none, and counts for nothing. */
export function bulletOf(card: CmsCard, story: Partial<CmsStory>) {
  if (story["story-template"] !== "listicle" || !isListed(card)) return undefined;
  const listed = (story.cards ?? []).filter(isListed);
  const rank = listed.findIndex(({ id }) => id === card.id);
  const bullets: Readonly<Record<string, string>> = {
    "123": `${rank + 1}.`,
    "321": `${listed.length - rank}.`,
    bullets: DOT,
  };
  return lookUp(bullets, story["bullet-type"]);
}

/** What a card asks to have after it. */
function insertsAfter(card: CmsCard, isLive: boolean, isSubscribbedUser: boolean): StoryBlock[] {
  const { newsletter: titles = [], subscriptioncta, subscriptionappeal } = attributesOf(card);
  const name = subscriptioncta?.[0] === "Yes" && !isSubscribbedUser && subscriptionappeal?.[0];
  return [
    ...(titles.length ? [{ kind: "newsletters", key: `${card.id}-newsletters`, titles, isLive } as const] : []),
    ...(name ? [{ kind: "appeal", key: `${card.id}-appeal`, name } as const] : []),
  ];
}

const getStoryCards = (cards: readonly CmsCard[], { story, isSubscribbedUser }: Assembly): StoryBlock[] =>
  cards
    .filter((card) => !attributesOf(card).transcriptcard)
    .flatMap((card) => [
      { kind: "card", key: card.id, card, marker: bulletOf(card, story) },
      ...insertsAfter(card, false, isSubscribbedUser),
    ]);

const getLiveStoryCards = (cards: readonly CmsCard[], { isSubscribbedUser }: Assembly): StoryBlock[] =>
  cards.flatMap((card, index) => [
    { kind: "liveCard", key: card.id, card, isLastCard: index + 1 === cards.length },
    ...insertsAfter(card, true, isSubscribbedUser),
  ]);

const list = (cards: readonly CmsCard[], assembly: Assembly) =>
  (assembly.story["story-template"] === "live-blog" ? getLiveStoryCards : getStoryCards)(cards, assembly);

/** The whole story, for those who may read it. */
export const showStoryCards = (assembly: Assembly): StoryBlock[] => [
  ...list(assembly.storyCards ?? [], assembly),
  { kind: "tags", key: "tags" },
];

/** As many cards as the editors give away; none before that number is known. */
function getIfNoAccess(assembly: Assembly) {
  const count = Number(assembly.config?.layout?.["no-of-visible-cards-in-a-blocked-story"]);
  return list((assembly.storyCards ?? []).slice(0, count > 0 ? count : 0), assembly);
}

/** A story for subscribers. */
export const handleAccess = (assembly: Assembly) =>
  (assembly.isSubscribbedUser ? showStoryCards : getIfNoAccess)(assembly);
