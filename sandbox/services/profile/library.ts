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

/** Lists of stories by user, latest first. A story that is added again moves to the top and keeps its id. */
class StoryLists<T extends StoryRecord> {
  private lists = new Map<number, T[]>();

  get = ({ id }: Pick<TokenUser, "id">) => this.lists.get(id) ?? [];

  fill({ id }: Pick<TokenUser, "id">, records: readonly Omit<T, "id">[]) {
    this.lists.set(
      id,
      records.map((record) => ({ ...record, id: randomUUID() }) as T),
    );
  }

  put({ body }: Call, user: TokenUser, details: Omit<T, keyof StoryRecord>) {
    const { story_id: storyId, story_detail: storyDetail } = toPlainObject(body);
    if (!toText(storyId) || !storyDetail) throw new ApiError("story_id and story_detail are required");
    const otherRecords = this.get(user).filter((record) => record.story_id !== storyId);
    const existing = this.get(user).find((record) => record.story_id === storyId);
    const record = { id: existing?.id ?? randomUUID(), story_id: storyId, story_detail: storyDetail, ...details } as T;
    this.lists.set(user.id, [record, ...otherRecords]);
    return record;
  }

  remove({ params }: Call, user: TokenUser) {
    const record = this.get(user).find(({ story_id }) => story_id === params.id);
    if (!record) throw new ApiError("Story not found");
    this.lists.set(
      user.id,
      this.get(user).filter(({ id }) => id !== record.id),
    );
    return record;
  }
}

export const createLibrary = () => ({
  saved: new StoryLists<StoryRecord & { is_bookmarked: true }>(),
  read: new StoryLists<StoryRecord & { is_paywall_story: boolean; read_time: number }>(),
});

function createRoutes(state: SandboxState) {
  const { saved, read } = state.library;

  return authenticatedRoutes(state, true, {
    "GET /api/story/bookmark": ({ query }, user) => ({ data: paginate(saved.get(user), query) }),
    "GET /api/story/bookmark/:id": ({ params }, user) => ({
      data: saved.get(user).find(({ story_id }) => story_id === params.id) ?? {},
    }),
    "POST /api/story/bookmark": (call, user) => ({
      data: saved.put(call, user, { is_bookmarked: true }),
      message: "Story saved",
    }),
    "DELETE /api/story/bookmark/:id": (call, user) => ({
      data: saved.remove(call, user),
      message: "Story removed",
    }),

    "GET /api/story/read": ({ query }, user) => ({ data: paginate(read.get(user), query) }),
    "POST /api/story/read": (call, user) => {
      const { is_paywall_story: isPaywallStory, read_time: readTime } = toPlainObject(call.body);
      return {
        data: read.put(call, user, { is_paywall_story: isPaywallStory === true, read_time: Number(readTime) || 0 }),
      };
    },
    "DELETE /api/story/:id": (call, user) => ({ data: read.remove(call, user), message: "Story removed" }),
  });
}

/** Bookmarks and reading history. */
export const library: ServiceModule = {
  createRoutes,
  situations: [
    {
      name: "Hundreds of saved stories",
      accountType: "subscriber",
      prepare({ library: { saved, read } }, user) {
        const hindiStories = content.stories.filter(({ id }) => id.startsWith("hindi-"));
        const sampleStories = [...content.stories.filter((story) => !hindiStories.includes(story)), ...hindiStories];
        saved.fill(
          user,
          sampleStories.map((story) => ({
            story_id: story.id,
            story_detail: story,
            is_bookmarked: true,
          })),
        );
        read.fill(
          user,
          sampleStories.slice(0, 40).map((story) => ({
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
