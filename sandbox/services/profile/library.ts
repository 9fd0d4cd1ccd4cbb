/*
 * Keeps two lists of stories per user, bookmarks and reading history, and serves them page by
 * page. Both lists share one class, which handles ids, order and duplicates, while the route
 * handlers supply the fields that differ. A request reaches the class with its body or path
 * parameter unparsed, so the checks for missing fields and unknown stories are made there. The
 * scenario skips those checks and fills both lists directly from the sample content.
 */
import { randomUUID } from "node:crypto";

import type { UserIdentity } from "../../accounts";
import { content } from "../../content";
import type { SandboxState } from "../../sandboxState";
import { toPlainObject, toText, type ServiceRequest, type ServiceModule } from "../../server/service";
import { authenticatedRoutes, paginate, ApiError } from "./profileRoutes";

/** A story in the bookmarks or the reading history of a user. */
interface StoryListEntry {
  id: string;
  story_id: string;
  story_detail: unknown;
}

interface ReadingHistoryEntry extends StoryListEntry {
  is_paywall_story: boolean;
  /** Estimated time that it takes to read the story, in minutes. */
  read_time: number;
}

/**
 * A list of stories for each user. The story that was added last is at the top. If a story is added again, it moves to
 * the top and keeps its id.
 */
class StoryLists<T extends StoryListEntry> {
  /**
   * Lists by user id. Changes replace the array instead of editing it, so a list that a caller
   * already got from `get` stays as it was.
   */
  private lists = new Map<number, T[]>();

  /**
   * A user without a list gets a new empty array that isn't stored. Adding to it would have no
   * effect, so changes have to go through the methods below.
   */
  get = ({ id }: Pick<UserIdentity, "id">) => this.lists.get(id) ?? [];

  /**
   * Replaces the user's whole list and keeps the given order, so the first record is at the top.
   * Unlike `put`, it doesn't look for duplicates and gives each record a new id.
   */
  fill({ id }: Pick<UserIdentity, "id">, records: readonly Omit<T, "id">[]) {
    this.lists.set(
      id,
      records.map((record) => ({ ...record, id: randomUUID() }) as T),
    );
  }

  put({ body }: ServiceRequest, user: UserIdentity, additionalFields: Omit<T, keyof StoryListEntry>) {
    const { story_id: storyId, story_detail: storyDetail } = toPlainObject(body);
    if (!toText(storyId) || !storyDetail) throw new ApiError("story_id and story_detail are required");
    const otherRecords = this.get(user).filter((record) => record.story_id !== storyId);
    // Has to run before the list is replaced below, because the old entry is the source of the id
    // to keep.
    const existingRecord = this.get(user).find((record) => record.story_id === storyId);
    const record = {
      id: existingRecord?.id ?? randomUUID(),
      story_id: storyId,
      story_detail: storyDetail,
      ...additionalFields,
    } as T;
    this.lists.set(user.id, [record, ...otherRecords]);
    return record;
  }

  remove({ params }: ServiceRequest, user: UserIdentity) {
    // The route parameter is the id of the story, not the id of the entry that `put` returned.
    const record = this.get(user).find(({ story_id }) => story_id === params.id);
    if (!record) throw new ApiError("Story not found");
    this.lists.set(
      user.id,
      this.get(user).filter(({ id }) => id !== record.id),
    );
    return record;
  }
}

/** Creates the saved stories and reading histories of all users. */
export const createLibraryState = () => ({
  saved: new StoryLists<StoryListEntry & { is_bookmarked: true }>(),
  read: new StoryLists<ReadingHistoryEntry>(),
});

function createRoutes(state: SandboxState) {
  // These are the same objects for as long as the routes exist. To reset the library, change their
  // contents, because the handlers wouldn't notice a new `state.library`.
  const { saved: savedStories, read: readStories } = state.library;

  return authenticatedRoutes(state, true, {
    "GET /api/story/bookmark": ({ query }, user) => ({ data: paginate(savedStories.get(user), query) }),
    "GET /api/story/bookmark/:id": ({ params }, user) => ({
      data: savedStories.get(user).find(({ story_id }) => story_id === params.id) ?? {},
    }),
    "POST /api/story/bookmark": (request, user) => ({
      data: savedStories.put(request, user, { is_bookmarked: true }),
      message: "Story saved",
    }),
    "DELETE /api/story/bookmark/:id": (request, user) => ({
      data: savedStories.remove(request, user),
      message: "Story removed",
    }),

    "GET /api/story/read": ({ query }, user) => ({ data: paginate(readStories.get(user), query) }),
    "POST /api/story/read": (request, user) => {
      // Only a literal `true` counts as a paywall story, and a reading time that is missing or not
      // numeric becomes 0.
      const { is_paywall_story: isPaywallStory, read_time: readTime } = toPlainObject(request.body);
      return {
        data: readStories.put(request, user, {
          is_paywall_story: isPaywallStory === true,
          read_time: Number(readTime) || 0,
        }),
      };
    },
    "DELETE /api/story/:id": (request, user) => ({ data: readStories.remove(request, user), message: "Story removed" }),
  });
}

/** Bookmarks and reading history. */
export const libraryModule: ServiceModule = {
  createRoutes,
  scenarios: [
    {
      name: "Hundreds of saved stories",
      accountType: "subscriber",
      prepare({ library: { saved: savedStories, read: readStories } }, user) {
        const hindiStories = content.stories.filter(({ id }) => id.startsWith("hindi-"));
        // Moves the Hindi stories to the end, so both lists start with the others.
        const sampleStories = [...content.stories.filter((story) => !hindiStories.includes(story)), ...hindiStories];
        savedStories.fill(
          user,
          sampleStories.map((story) => ({
            story_id: story.id,
            story_detail: story,
            is_bookmarked: true,
          })),
        );
        // With 40 entries and the default page size of 20, the history has two pages: page 1
        // points to page 2, whose `next_page` is null.
        readStories.fill(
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
