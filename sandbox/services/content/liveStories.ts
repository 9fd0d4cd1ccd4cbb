import type { CmsCard, CmsStory } from "../../../data/records/story";
import { formatIndianTime, sandboxStartTime } from "../../content/builders/time";
import { eventDelays } from "../../content/stories";

/**
 * Creates a function that returns the current version of a live blog or live event. Entries appear, and events start,
 * some time after the story was first requested, so that you can watch it happen.
 */
export function createLiveStoryUpdater() {
  const firstOpenedAt = new Map<string, number>();

  /**
   * Returns a list with the card, or an empty list if the card isn't published yet. Sample cards dated after the
   * sandbox's start appear with the same delay after the story was first opened: a card dated 10 minutes after the
   * start appears 10 minutes after the first opening.
   */
  function toPublishedCards(card: CmsCard, openedAt: number): CmsCard[] {
    const delayMs = Number(card["card-added-at"]) - sandboxStartTime;
    if (!(delayMs > 0)) return [card];
    return openedAt + delayMs > Date.now() ? [] : [{ ...card, "card-added-at": openedAt + delayMs }];
  }

  return (story: CmsStory): CmsStory => {
    const openedAt = firstOpenedAt.get(story.id) ?? Date.now();
    firstOpenedAt.set(story.id, openedAt);
    const msFromOpeningToEvent = eventDelays.get(story.id);
    if (msFromOpeningToEvent !== undefined)
      return {
        ...story,
        metadata: { ...story.metadata, "event-date": formatIndianTime(openedAt + msFromOpeningToEvent) },
      };
    if (story["story-template"] !== "live-blog") return story;

    const cards = (story.cards ?? []).flatMap((card) => toPublishedCards(card, openedAt));
    const isClosed = story.metadata?.["is-closed"] || cards.length === story.cards?.length;
    return {
      ...story,
      cards,
      "last-published-at": Math.max(...cards.map((card) => Number(card["card-added-at"]))),
      metadata: { ...story.metadata, "is-closed": isClosed },
    };
  };
}
