import type { CmsCard, CmsStory } from "../../../data/records/story";
import { indianTime, now } from "../../content/desk/time";
import { eventsAhead } from "../../content/stories";

/** Keeps live blogs and upcoming events in progress: their times count from the first request of the story. */
export function createLiveStories() {
  const firstOpenedAt = new Map<string, number>();

  /** Returns an empty list until the entry's time has come. */
  function toPublishedCards(card: CmsCard, openedAt: number): CmsCard[] {
    const delay = Number(card["card-added-at"]) - now;
    if (!(delay > 0)) return [card];
    return openedAt + delay > Date.now() ? [] : [{ ...card, "card-added-at": openedAt + delay }];
  }

  return (story: CmsStory): CmsStory => {
    const openedAt = firstOpenedAt.get(story.id) ?? Date.now();
    firstOpenedAt.set(story.id, openedAt);
    const beginsIn = eventsAhead.get(story.id);
    if (beginsIn !== undefined)
      return { ...story, metadata: { ...story.metadata, "event-date": indianTime(openedAt + beginsIn) } };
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
