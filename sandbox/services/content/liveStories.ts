import type { CmsCard, CmsStory } from "../../../data/records/story";
import { formatIndianTime, now } from "../../content/desk/time";
import { eventDelays } from "../../content/stories";

/** Creates a function that updates live blogs and event dates, relative to the first request of each story. */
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
    const startsIn = eventDelays.get(story.id);
    if (startsIn !== undefined)
      return { ...story, metadata: { ...story.metadata, "event-date": formatIndianTime(openedAt + startsIn) } };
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
