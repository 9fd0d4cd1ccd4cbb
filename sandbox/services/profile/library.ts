import { randomUUID } from "node:crypto";

import { fields, text, type Call, type Part } from "../../server/service";
import type { Bearer } from "../../accounts";
import { content } from "../../content";
import type { World } from "../../world";
import { forReaders, pageOf, Refusal } from "./answers";

interface StoryRecord {
  id: string;
  story_id: string;
  story_detail: unknown;
}

/** A reader's stories, the newest first; each story is in it once and keeps its record's id. */
class StoryLists<T extends StoryRecord> {
  private lists = new Map<number, T[]>();

  of = ({ id }: Pick<Bearer, "id">) => this.lists.get(id) ?? [];

  fill({ id }: Pick<Bearer, "id">, records: readonly Omit<T, "id">[]) {
    this.lists.set(
      id,
      records.map((record) => ({ ...record, id: randomUUID() }) as T),
    );
  }

  put({ body }: Call, reader: Bearer, more: Omit<T, keyof StoryRecord>) {
    const { story_id: storyId, story_detail: detail } = fields(body);
    if (!text(storyId) || !detail) throw new Refusal("story_id and story_detail are needed");
    const others = this.of(reader).filter((record) => record.story_id !== storyId);
    const known = this.of(reader).find((record) => record.story_id === storyId);
    const record = { id: known?.id ?? randomUUID(), story_id: storyId, story_detail: detail, ...more } as T;
    this.lists.set(reader.id, [record, ...others]);
    return record;
  }

  remove({ params }: Call, reader: Bearer) {
    const record = this.of(reader).find(({ story_id }) => story_id === params.id);
    if (!record) throw new Refusal("Story not found");
    this.lists.set(
      reader.id,
      this.of(reader).filter((other) => other !== record),
    );
    return record;
  }
}

/** The stories that readers saved, and those that they read lately. */
export const createLibrary = () => ({
  saved: new StoryLists<StoryRecord & { is_bookmarked: true }>(),
  read: new StoryLists<StoryRecord & { is_paywall_story: boolean; read_time: number }>(),
});

function open(world: World) {
  const { saved, read } = world.library;

  return forReaders(world, true, {
    "GET /api/story/bookmark": ({ query }, reader) => ({ data: pageOf(saved.of(reader), query) }),
    "GET /api/story/bookmark/:id": ({ params }, reader) => ({
      data: saved.of(reader).find(({ story_id }) => story_id === params.id) ?? {},
    }),
    "POST /api/story/bookmark": (call, reader) => ({
      data: saved.put(call, reader, { is_bookmarked: true }),
      message: "Story saved",
    }),
    "DELETE /api/story/bookmark/:id": (call, reader) => ({
      data: saved.remove(call, reader),
      message: "Story removed",
    }),

    "GET /api/story/read": ({ query }, reader) => ({ data: pageOf(read.of(reader), query) }),
    "POST /api/story/read": (call, reader) => {
      const { is_paywall_story: paywall, read_time: time } = fields(call.body);
      return { data: read.put(call, reader, { is_paywall_story: paywall === true, read_time: Number(time) || 0 }) };
    },
    "DELETE /api/story/:id": (call, reader) => ({ data: read.remove(call, reader), message: "Story removed" }),
  });
}

/** Bookmarks, and what was read. */
export const library: Part = {
  open,
  situations: [
    {
      name: "Hundreds of saved stories",
      reader: "subscriber",
      prepare({ library: { saved, read } }, reader) {
        const inHindi = content.stories.filter(({ id }) => id.startsWith("hindi-"));
        const all = [...content.stories.filter((story) => !inHindi.includes(story)), ...inHindi];
        saved.fill(
          reader,
          all.map((story) => ({
            story_id: story.id,
            story_detail: story,
            is_bookmarked: true,
          })),
        );
        read.fill(
          reader,
          all.slice(0, 40).map((story) => ({
            story_id: story.id,
            story_detail: { story },
            is_paywall_story: story.access !== "public",
            read_time: story["read-time"] ?? 0,
          })),
        );
        return undefined;
      },
    },
  ],
};
