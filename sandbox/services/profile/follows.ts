import { fields, text, type Part } from "../../server/service";
import type { World } from "../../world";
import { forReaders, Refusal } from "./answers";

const topics = ["author", "section", "show"];

/** By the reader's id, each as its topic and id: "show 64f1c0a2b7d3e90011a40001". */
export const createFollows = () => new Map<number, Set<string>>();

function open(world: World) {
  const { follows: followed } = world;

  return forReaders(world, false, {
    "POST /api/notification/follow": ({ body }, reader) => {
      const sent = fields(body);
      const topic = text(sent.event_type);
      const id = topics.includes(topic) ? sent[`${topic}_id`] : undefined;
      if (id === undefined || typeof sent.is_followed !== "boolean") throw new Refusal("Whom to follow is missing");
      const mine = followed.get(reader.id) ?? new Set();
      if (sent.is_followed) mine.add(`${topic} ${id}`);
      else mine.delete(`${topic} ${id}`);
      followed.set(reader.id, mine);
      return { data: { event_type: topic, [`${topic}_id`]: id, is_followed: sent.is_followed } };
    },
  });
}

/** Whose news a reader wants to hear of. */
export const follows: Part = { open };
