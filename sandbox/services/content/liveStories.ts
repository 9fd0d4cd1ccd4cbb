import type { CmsCard, CmsStory } from "../../../data/records/story";
import { indianTime, now } from "../../content/desk/time";
import { eventsAhead } from "../../content/stories";

/** Stories that go on while somebody reads them, from the first time that they are asked for. */
export function createLiveStories() {
  const firstOpenedAt = new Map<string, number>();

  /** An entry that was written for later comes when its time has come. */
  function toPublishedCards(card: CmsCard, since: number): CmsCard[] {
    const later = Number(card["card-added-at"]) - now;
    if (!(later > 0)) return [card];
    return since + later > Date.now() ? [] : [{ ...card, "card-added-at": since + later }];
  }

  return (story: CmsStory): CmsStory => {
    const since = firstOpenedAt.get(story.id) ?? Date.now();
    firstOpenedAt.set(story.id, since);
    const beginsIn = eventsAhead.get(story.id);
    if (beginsIn !== undefined)
      return { ...story, metadata: { ...story.metadata, "event-date": indianTime(since + beginsIn) } };
    if (story["story-template"] !== "live-blog") return story;

    const cards = (story.cards ?? []).flatMap((card) => toPublishedCards(card, since));
    const isClosed = story.metadata?.["is-closed"] || cards.length === story.cards?.length;
    return {
      ...story,
      cards,
      "last-published-at": Math.max(...cards.map((card) => Number(card["card-added-at"]))),
      metadata: { ...story.metadata, "is-closed": isClosed },
    };
  };
}
