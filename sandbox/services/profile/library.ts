import { randomUUID } from "node:crypto";

import type { TokenUser } from "../../accounts";
import { content } from "../../content";
import type { SandboxState } from "../../sandboxState";
import { toPlainObject, toText, type Call, type ServiceModule } from "../../server/service";
import { authenticatedRoutes, paginate, ApiError } from "./profileRoutes";

interface StoryRecord {
  id: string;
  story_id: string;
  story_detail: unknown;
}

/** A reader's stories, the newest first; each story is in it once and keeps its record's id. */
class StoryLists<T extends StoryRecord> {
  private lists = new Map<number, T[]>();

  get = ({ id }: Pick<TokenUser, "id">) => this.lists.get(id) ?? [];

  fill({ id }: Pick<TokenUser, "id">, records: readonly Omit<T, "id">[]) {
    this.lists.set(
      id,
      records.map((record) => ({ ...record, id: randomUUID() }) as T),
    );
  }

  put({ body }: Call, reader: TokenUser, more: Omit<T, keyof StoryRecord>) {
    const { story_id: storyId, story_detail: detail } = toPlainObject(body);
    if (!toText(storyId) || !detail) throw new ApiError("story_id and story_detail are needed");
    const others = this.get(reader).filter((record) => record.story_id !== storyId);
    const known = this.get(reader).find((record) => record.story_id === storyId);
    const record = { id: known?.id ?? randomUUID(), story_id: storyId, story_detail: detail, ...more } as T;
    this.lists.set(reader.id, [record, ...others]);
    return record;
  }

  remove({ params }: Call, reader: TokenUser) {
    const record = this.get(reader).find(({ story_id }) => story_id === params.id);
    if (!record) throw new ApiError("Story not found");
    this.lists.set(
      reader.id,
      this.get(reader).filter((other) => other !== record),
    );
    return record;
  }
}

/** The stories that readers saved, and those that they read lately. */
export const createLibrary = () => ({
  saved: new StoryLists<StoryRecord & { is_bookmarked: true }>(),
  read: new StoryLists<StoryRecord & { is_paywall_story: boolean; read_time: number }>(),
});

function createRoutes(state: SandboxState) {
  const { saved, read } = state.library;

  return authenticatedRoutes(state, true, {
    "GET /api/story/bookmark": ({ query }, reader) => ({ data: paginate(saved.get(reader), query) }),
    "GET /api/story/bookmark/:id": ({ params }, reader) => ({
      data: saved.get(reader).find(({ story_id }) => story_id === params.id) ?? {},
    }),
    "POST /api/story/bookmark": (call, reader) => ({
      data: saved.put(call, reader, { is_bookmarked: true }),
      message: "Story saved",
    }),
    "DELETE /api/story/bookmark/:id": (call, reader) => ({
      data: saved.remove(call, reader),
      message: "Story removed",
    }),

    "GET /api/story/read": ({ query }, reader) => ({ data: paginate(read.get(reader), query) }),
    "POST /api/story/read": (call, reader) => {
      const { is_paywall_story: paywall, read_time: time } = toPlainObject(call.body);
      return { data: read.put(call, reader, { is_paywall_story: paywall === true, read_time: Number(time) || 0 }) };
    },
    "DELETE /api/story/:id": (call, reader) => ({ data: read.remove(call, reader), message: "Story removed" }),
  });
}

/** Bookmarks, and what was read. */
export const library: ServiceModule = {
  createRoutes,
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
