import type { CmsCard, CmsStory } from "../../../data/records/story";
import { formatIndianTime, sandboxStartTime } from "../../content/builders/time";
import { eventDelays } from "../../content/stories";

/**
 * Creates a function that returns the current version of a live blog or live event. Entries appear, and events start,
 * some time after the story was first requested, so that you can watch it happen.
 */
export function createLiveStoryUpdater() {
  /** Time at which each story was first opened, by story id. */
  const firstOpenedAt = new Map<string, number>();

  /**
   * Returns a list with the card, which is an entry of a live blog. The list is empty until the card is published. Its
   * delay counts from when the story was first opened: 10 minutes for a card that is dated 10 minutes after the
   * sandbox's start.
   */
  function keepIfPublished(card: CmsCard, openedAt: number): CmsCard[] {
    const publishDelayMs = Number(card["card-added-at"]) - sandboxStartTime;
    if (!(publishDelayMs > 0)) return [card];
    return openedAt + publishDelayMs > Date.now() ? [] : [{ ...card, "card-added-at": openedAt + publishDelayMs }];
  }

  return (story: CmsStory): CmsStory => {
    const openedAt = firstOpenedAt.get(story.id) ?? Date.now();
    firstOpenedAt.set(story.id, openedAt);
    const eventStartDelayMs = eventDelays.get(story.id);
    if (eventStartDelayMs !== undefined)
      return {
        ...story,
        metadata: { ...story.metadata, "event-date": formatIndianTime(openedAt + eventStartDelayMs) },
      };
    if (story["story-template"] !== "live-blog") return story;

    const cards = (story.cards ?? []).flatMap((card) => keepIfPublished(card, openedAt));
    const isClosed = story.metadata?.["is-closed"] || cards.length === story.cards?.length;
    return {
      ...story,
      cards,
      "last-published-at": Math.max(...cards.map((card) => Number(card["card-added-at"]))),
      metadata: { ...story.metadata, "is-closed": isClosed },
    };
  };
}
