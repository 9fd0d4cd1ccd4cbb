import type { CmsCard, CmsCardAttributes, CmsStory } from "../../../data/records/story";
import { getListMarker, handleAccess, showStoryCards, type StoryBlock } from "./storyBlockList";

const createCard = (id: string, attributes?: CmsCardAttributes, type?: string): CmsCard => ({
  id,
  "card-type": type,
  metadata: attributes && { attributes },
});

const fiveCards = [..."abcde"].map((id) => createCard(id));
const createConfig = (visibleCardCount: number) => ({
  layout: { "no-of-visible-cards-in-a-blocked-story": visibleCardCount },
});

/** Describes cards by their id, and other blocks by their kind. */
const describeBlocks = (blocks: readonly StoryBlock[]) =>
  blocks.map((block) => {
    if ("card" in block) return block.card.id;
    return block.kind === "newsletters"
      ? `newsletters: ${block.titles}`
      : block.kind === "appeal"
        ? `appeal: ${block.appealName}`
        : block.kind;
  });

test.each([
  [
    "shows subscribers all cards",
    { isSubscribbedUser: true, config: createConfig(2) },
    ["a", "b", "c", "d", "e", "tags"],
  ],
  ["shows everyone else the first cards", { isSubscribbedUser: false, config: createConfig(2) }, ["a", "b"]],
  ["shows no cards until their number has loaded", { isSubscribbedUser: false, config: {} }, []],
  ["shows no cards if their number is invalid", { isSubscribbedUser: false, config: createConfig(-1) }, []],
])("locked story: %s", (_, options, expected) => {
  expect(describeBlocks(handleAccess({ storyCards: fiveCards, story: {}, ...options }))).toEqual(expected);
});

const cardsWithInserts = [
  createCard("a", { subscriptioncta: ["Yes"], subscriptionappeal: ["podcasts"], newsletter: ["One"] }),
  createCard("b", { transcriptcard: [] }),
  createCard("c", { subscriptioncta: ["Yes"], subscriptionappeal: [""] }),
  createCard("d", { subscriptioncta: ["No"], subscriptionappeal: ["podcasts"], newsletter: ["One", "Two"] }),
];

test.each([
  ["text", false, ["a", "newsletters: One", "appeal: podcasts", "c", "d", "newsletters: One,Two", "tags"]],
  ["text", true, ["a", "newsletters: One", "c", "d", "newsletters: One,Two", "tags"]],
  ["live-blog", false, ["a", "newsletters: One", "appeal: podcasts", "b", "c", "d", "newsletters: One,Two", "tags"]],
])("places newsletters and appeals in a %s story (subscribed: %p)", (template, isSubscribbedUser, expected) => {
  expect(
    describeBlocks(
      showStoryCards({ storyCards: cardsWithInserts, story: { "story-template": template }, isSubscribbedUser }),
    ),
  ).toEqual(expected);
});

const listicleCards = [
  createCard("intro", {}, "introduction"),
  createCard("a"),
  createCard("b"),
  createCard("hidden", { transcriptcard: ["Yes"] }),
  createCard("c"),
  createCard("d"),
];

test.each([
  ["123", [undefined, "1.", "2.", "3.", "4."]],
  ["321", [undefined, "4.", "3.", "2.", "1."]],
  ["bullets", [undefined, "•", "•", "•", "•"]],
  ["constructor", [undefined, undefined, undefined, undefined, undefined]],
])("marks the cards of a listicle with bullet type %s", (bulletType, expected) => {
  const story: CmsStory = { id: "list", "story-template": "listicle", "bullet-type": bulletType, cards: listicleCards };
  const getMarkers = (blocks: readonly StoryBlock[]) =>
    blocks.flatMap((block) => (block.kind === "card" ? [block.marker] : []));
  expect(getMarkers(showStoryCards({ storyCards: listicleCards, story, isSubscribbedUser: false }))).toEqual(expected);
  expect(
    getMarkers(handleAccess({ storyCards: listicleCards, story, isSubscribbedUser: false, config: createConfig(3) })),
  ).toEqual(expected.slice(0, 3));
  expect(getListMarker(createCard("a"), { ...story, "story-template": "text" })).toBeUndefined();
});
