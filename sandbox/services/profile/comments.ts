import type { TokenUser } from "../../accounts";
import { content } from "../../content";
import { conversations } from "../../content/comments";
import type { Writer } from "../../content/comments/writers";
import type { WrittenComment } from "../../content/comments/written";
import { picture } from "../../content/desk/pictures";
import { now } from "../../content/desk/time";
import type { SandboxState } from "../../sandboxState";
import { toPlainObject, toText, toInteger, type Call, type ServiceModule } from "../../server/service";
import { publicRoutes, authenticatedRoutes, ApiError } from "./profileRoutes";
import { saveUploadedImage } from "./saveUploadedImage";

/** A comment, or a reply, which has a parent. */
interface CommentRecord {
  id: number;
  storyId: string;
  parent: number | null;
  by: Writer;
  text: string | null;
  /** An address, or the key of a picture that the sandbox came with. */
  picture: string | null;
  createdAt: number;
  updatedAt: number;
  /** Readers who like it, beside those who did before the sandbox began. */
  likes: Set<number>;
  initialLikes: number;
  reportedBy: Set<number>;
  isFeatured: boolean;
  isDeleted: boolean;
}

const createCommentRecord = (storyId: string, written: WrittenComment, parent: number | null): CommentRecord => ({
  id: 0,
  storyId,
  parent,
  by: written.by,
  text: written.text ?? null,
  picture: written.picture ? picture(written.picture).key : null,
  createdAt: now - written.at,
  updatedAt: now - written.at,
  likes: new Set(),
  initialLikes: written.likes ?? 0,
  reportedBy: new Set(),
  isFeatured: written.isFeatured ?? false,
  isDeleted: written.isDeleted ?? false,
});

/** Every story's conversation. The ids of comments grow with time, and so do those of the replies to one. */
export function createComments() {
  const list: CommentRecord[] = [];
  const add = (comment: CommentRecord) => {
    comment.id = list.length + 1;
    list.push(comment);
    return comment;
  };
  const written = Object.entries(conversations).flatMap(([storyId, thread]) =>
    thread.map((comment) => ({ storyId, comment })),
  );
  for (const { storyId, comment } of written.sort((one, other) => other.comment.at - one.comment.at)) {
    const { id } = add(createCommentRecord(storyId, comment, null));
    for (const reply of comment.replies ?? []) add(createCommentRecord(storyId, reply, id));
  }
  return { list, add };
}

/** What the user gets of a comment. Of a deleted one nothing is left but its place. */
function toCommentResponse({ comments, settings }: SandboxState, comment: CommentRecord, user: TokenUser | null) {
  const { id, storyId, parent, by, isDeleted, likes } = comment;
  const authors = content.stories.find((story) => story.id === storyId)?.authors ?? [];
  const left = <Value>(value: Value) => (isDeleted ? null : value);
  const address = (key: string | null | undefined) => (key && !key.includes("://") ? settings.S3_BASE_URL + key : key);
  return {
    id,
    story_id: storyId,
    parent_id: parent,
    comments: left(comment.text),
    image_url: left(address(comment.picture) ?? null),
    user_id: left(by.id),
    user_name: left(by.name),
    avatar_url: left(address(by.avatar) ?? null),
    created_at: left(new Date(comment.createdAt).toISOString()),
    updated_at: left(new Date(comment.updatedAt).toISOString()),
    is_liked: user ? likes.has(user.id) : false,
    liked_count: comment.initialLikes + likes.size,
    is_deleted: isDeleted,
    is_reported: user ? comment.reportedBy.has(user.id) : false,
    is_featured: comment.isFeatured,
    is_author: !isDeleted && authors.some((author) => author.id === by.id),
    is_team: !isDeleted && by.isTeam === true,
    reply_count: comments.list.filter((reply) => reply.parent === id).length,
    replies: [],
    subscription_details: !isDeleted && by.group ? { group_name: by.group } : {},
  };
}

/** `count` is all that fits, whatever the page. `previous_comment_id` includes the comment that it names. */
function getCommentPage(state: SandboxState, among: readonly CommentRecord[], { query }: Call, user: TokenUser | null) {
  const newerThan = toInteger(query.latest_comment_id, 0);
  const upTo = toInteger(query.previous_comment_id, Infinity);
  const fitting = among
    .filter(({ isFeatured }) => !query.featured || isFeatured === (query.featured === "1"))
    .filter(({ id }) => id > newerThan && id <= upTo)
    .sort((one, other) => (query.sort === "asc" ? one.id - other.id : other.id - one.id));
  const start = toInteger(query.skip, 0);
  return {
    items: fitting
      .slice(start, start + toInteger(query.limit, fitting.length))
      .map((comment) => toCommentResponse(state, comment, user)),
    count: fitting.length,
  };
}

function createRoutes(state: SandboxState) {
  const { comments, users } = state;
  const { list } = comments;

  const getPlanName = ({ email }: TokenUser) => state.subscriptions.get(email).find(({ active }) => active)?.group_name;
  const isAdministrator = (reader: TokenUser) => users.getOrCreate(reader).is_admin === true;

  function find(id: unknown) {
    const found = list.find((comment) => comment.id === Number(id) && !comment.isDeleted);
    if (!found) throw new ApiError("This comment is no longer there");
    return found;
  }
  const assertAllowed = (isAllowed: boolean, why: string) => {
    if (!isAllowed) throw new ApiError(why);
  };
  const requireSubscription = (reader: TokenUser) =>
    assertAllowed(Boolean(getPlanName(reader)), "Comments can be posted by subscribers only");

  /** What a body says: without the field, the picture stays as it was. */
  function parseComment({ body }: Call, before: string | null) {
    const { comments: words, image, image_ext: type } = toPlainObject(body);
    const kept = image === undefined ? before : image === null ? null : saveUploadedImage(state, image, type);
    const saying = typeof words === "string" && words ? words : null;
    assertAllowed(Boolean(saying ?? kept), "A comment needs a text or a picture");
    return { text: saying, picture: kept };
  }

  return {
    ...publicRoutes(state, true, {
      "GET /api/comment-section/reply/:id/": (call, user) => ({
        data: getCommentPage(
          state,
          list.filter(({ parent }) => parent === Number(call.params.id)),
          call,
          user,
        ),
      }),
      "GET /api/comment-section/:id/": (call, user) => ({
        data: getCommentPage(
          state,
          list.filter(({ storyId, parent }) => storyId === call.params.id && parent === null),
          call,
          user,
        ),
      }),
    }),

    ...authenticatedRoutes(state, true, {
      "POST /api/comment-section/": (call, reader) => {
        requireSubscription(reader);
        const { story_id: storyId, parent_id: under } = toPlainObject(call.body);
        assertAllowed(
          content.stories.some(({ id }) => id === storyId),
          "Story not found",
        );
        const parent = under === undefined || under === null ? null : Number(under);
        const isThread = list.some((each) => each.id === parent && each.storyId === storyId && each.parent === null);
        assertAllowed(parent === null || isThread, "Replies belong to a comment of the same story");
        const by = { id: reader.id, name: reader.name, group: getPlanName(reader) };
        const comment = createCommentRecord(toText(storyId), { by, at: now - Date.now() }, parent);
        return {
          data: toCommentResponse(state, comments.add({ ...comment, ...parseComment(call, null) }), reader),
          message: "Comment posted",
        };
      },

      "POST /api/comment-section/report": ({ body }, reader) => {
        const { comment_id: id, is_reported: isReported } = toPlainObject(body);
        const comment = find(id);
        if (isReported === true) comment.reportedBy.add(reader.id);
        else comment.reportedBy.delete(reader.id);
        return { data: toCommentResponse(state, comment, reader) };
      },

      "PUT /api/comment-section/liked/:id": ({ params }, reader) => {
        const comment = find(params.id);
        if (!comment.likes.delete(reader.id)) comment.likes.add(reader.id);
        return { data: toCommentResponse(state, comment, reader) };
      },

      "PUT /api/comment-section/deleted/:id": ({ params }, reader) => {
        const comment = find(params.id);
        assertAllowed(comment.by.id === reader.id || isAdministrator(reader), "Only its writer can delete a comment");
        comment.isDeleted = true;
        return { data: toCommentResponse(state, comment, reader) };
      },

      "PUT /api/comment-section/featured/:id": ({ params, body }, reader) => {
        assertAllowed(isAdministrator(reader), "Only administrators feature comments");
        const comment = find(params.id);
        comment.isFeatured = toPlainObject(body).is_featured === true;
        return { data: toCommentResponse(state, comment, reader) };
      },

      "PUT /api/comment-section/:id": (call, reader) => {
        requireSubscription(reader);
        const comment = find(call.params.id);
        assertAllowed(comment.by.id === reader.id, "Only its writer can change a comment");
        Object.assign(comment, parseComment(call, comment.picture), { updatedAt: Date.now() });
        return { data: toCommentResponse(state, comment, reader) };
      },
    }),
  };
}

/** What readers say under stories. */
export const comments: ServiceModule = {
  createRoutes,
  situations: [
    {
      name: "Busy comments",
      reader: "subscriber",
      prepare: ({ settings }) => `${settings.BASE_URL}/story-detail?${new URLSearchParams({ story_id: "delta-soil" })}`,
    },
  ],
};
