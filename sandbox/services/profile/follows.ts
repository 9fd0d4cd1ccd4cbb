import { fields, text, type Routes } from "../../server/service";
import type { World } from "../../world";
import { forReaders, Refusal } from "./answers";

const topics = ["author", "section", "show"];

/** Whose news a reader wants to hear of. */
export function followRoutes(world: World): Routes {
  const followed = new Map<number, Set<string>>();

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
