import type { UserIdentity } from "../../accounts";
import { content } from "../../content";
import { getPicture } from "../../content/builders/pictures";
import { sandboxStartTime } from "../../content/builders/time";
import { conversations } from "../../content/comments";
import type { SampleComment } from "../../content/comments/sampleComment";
import type { Writer } from "../../content/comments/writers";
import type { SandboxState } from "../../sandboxState";
import { toPlainObject, toText, toInteger, type ServiceRequest, type ServiceModule } from "../../server/service";
import { publicRoutes, authenticatedRoutes, ApiError } from "./profileRoutes";
import { saveUploadedImage } from "./saveUploadedImage";

/** A comment, or a reply if it has a parent. */
interface CommentRecord {
  id: number;
  storyId: string;
  parentId: number | null;
  writer: Writer;
  text: string | null;
  /** URL of an uploaded image, or key of a sample image. */
  image: string | null;
  createdAt: number;
  updatedAt: number;
  /** Ids of users who like the comment, in addition to `initialLikeCount`. */
  likedBy: Set<number>;
  /** Number of likes that the sample comment already had. */
  initialLikeCount: number;
  reportedBy: Set<number>;
  isFeatured: boolean;
  isDeleted: boolean;
}

const createCommentRecord = (storyId: string, comment: SampleComment, parentId: number | null): CommentRecord => ({
  id: 0,
  storyId,
  parentId,
  writer: comment.writer,
  text: comment.text ?? null,
  image: comment.picture ? getPicture(comment.picture).key : null,
  createdAt: sandboxStartTime - comment.age,
  updatedAt: sandboxStartTime - comment.age,
  likedBy: new Set(),
  initialLikeCount: comment.likes ?? 0,
  reportedBy: new Set(),
  isFeatured: comment.isFeatured ?? false,
  isDeleted: comment.isDeleted ?? false,
});

/**
 * Creates the list of all comments and replies. `getCommentPage` sorts by id, so newer comments on a story need higher
 * ids than older ones, and so do newer replies to a comment.
 */
export function createCommentState() {
  const allComments: CommentRecord[] = [];
  const add = (comment: CommentRecord) => {
    comment.id = allComments.length + 1;
    allComments.push(comment);
    return comment;
  };
  const sampleComments = Object.entries(conversations).flatMap(([storyId, thread]) =>
    thread.map((comment) => ({ storyId, comment })),
  );
  for (const { storyId, comment } of sampleComments.sort((a, b) => b.comment.age - a.comment.age)) {
    const { id } = add(createCommentRecord(storyId, comment, null));
    for (const reply of comment.replies ?? []) add(createCommentRecord(storyId, reply, id));
  }
  return { allComments, add };
}

/** Converts a comment to the response for a user. Deleted comments have no text, image or writer. */
function toCommentResponse({ comments, settings }: SandboxState, comment: CommentRecord, user: UserIdentity | null) {
  const { id, storyId, parentId, writer, isDeleted, likedBy } = comment;
  const authors = content.stories.find((story) => story.id === storyId)?.authors ?? [];
  const unlessDeleted = <Value>(value: Value) => (isDeleted ? null : value);
  const toImageUrl = (keyOrUrl: string | null | undefined) =>
    keyOrUrl && !keyOrUrl.includes("://") ? settings.S3_BASE_URL + keyOrUrl : keyOrUrl;
  return {
    id,
    story_id: storyId,
    parent_id: parentId,
    comments: unlessDeleted(comment.text),
    image_url: unlessDeleted(toImageUrl(comment.image) ?? null),
    user_id: unlessDeleted(writer.id),
    user_name: unlessDeleted(writer.name),
    avatar_url: unlessDeleted(toImageUrl(writer.avatar) ?? null),
    created_at: unlessDeleted(new Date(comment.createdAt).toISOString()),
    updated_at: unlessDeleted(new Date(comment.updatedAt).toISOString()),
    is_liked: user ? likedBy.has(user.id) : false,
    liked_count: comment.initialLikeCount + likedBy.size,
    is_deleted: isDeleted,
    is_reported: user ? comment.reportedBy.has(user.id) : false,
    is_featured: comment.isFeatured,
    is_author: !isDeleted && authors.some((author) => author.id === writer.id),
    is_team: !isDeleted && writer.isTeam === true,
    reply_count: comments.allComments.filter((reply) => reply.parentId === id).length,
    replies: [],
    subscription_details: !isDeleted && writer.group ? { group_name: writer.group } : {},
  };
}

/**
 * Returns a page of comments. Newer comments have higher ids. With `latest_comment_id`, returns only comments that are
 * newer than this one. With `previous_comment_id`, returns only this comment and older ones. `count` is the number of
 * comments on all pages.
 */
function getCommentPage(
  state: SandboxState,
  comments: readonly CommentRecord[],
  { query }: ServiceRequest,
  user: UserIdentity | null,
) {
  const afterId = toInteger(query.latest_comment_id, 0);
  const maxId = toInteger(query.previous_comment_id, Infinity);
  const matchingComments = comments
    .filter(({ isFeatured }) => !query.featured || isFeatured === (query.featured === "1"))
    .filter(({ id }) => id > afterId && id <= maxId)
    .sort((a, b) => (query.sort === "asc" ? a.id - b.id : b.id - a.id));
  const start = toInteger(query.skip, 0);
  return {
    items: matchingComments
      .slice(start, start + toInteger(query.limit, matchingComments.length))
      .map((comment) => toCommentResponse(state, comment, user)),
    count: matchingComments.length,
  };
}

function createRoutes(state: SandboxState) {
  const { comments, users } = state;
  const { allComments } = comments;

  const getSubscriptionGroupName = ({ email }: UserIdentity) =>
    state.subscriptions.get(email).find(({ active }) => active)?.group_name;
  const isAdministrator = (user: UserIdentity) => users.getOrCreate(user).is_admin === true;

  function findComment(id: unknown) {
    const match = allComments.find((comment) => comment.id === Number(id) && !comment.isDeleted);
    if (!match) throw new ApiError("This comment is no longer there");
    return match;
  }
  const assertAllowed = (isAllowed: boolean, message: string) => {
    if (!isAllowed) throw new ApiError(message);
  };
  const requireSubscription = (user: UserIdentity) =>
    assertAllowed(Boolean(getSubscriptionGroupName(user)), "Comments can be posted by subscribers only");

  /** Parses the text and image of a comment. Without an `image` field, the comment keeps its current image. */
  function parseComment({ body }: ServiceRequest, currentImage: string | null) {
    const { comments: comment, image, image_ext: type } = toPlainObject(body);
    const savedImage =
      image === undefined ? currentImage : image === null ? null : saveUploadedImage(state, image, type);
    const text = typeof comment === "string" && comment ? comment : null;
    assertAllowed(Boolean(text ?? savedImage), "A comment needs a text or a picture");
    return { text, image: savedImage };
  }

  return {
    ...publicRoutes(state, true, {
      "GET /api/comment-section/reply/:id/": (request, user) => ({
        data: getCommentPage(
          state,
          allComments.filter(({ parentId }) => parentId === Number(request.params.id)),
          request,
          user,
        ),
      }),
      "GET /api/comment-section/:id/": (request, user) => ({
        data: getCommentPage(
          state,
          allComments.filter(({ storyId, parentId }) => storyId === request.params.id && parentId === null),
          request,
          user,
        ),
      }),
    }),

    ...authenticatedRoutes(state, true, {
      "POST /api/comment-section/": (request, user) => {
        requireSubscription(user);
        const { story_id: storyId, parent_id: requestedParentId } = toPlainObject(request.body);
        assertAllowed(
          content.stories.some(({ id }) => id === storyId),
          "Story not found",
        );
        const parentId =
          requestedParentId === undefined || requestedParentId === null ? null : Number(requestedParentId);
        const isParentValid = allComments.some(
          (comment) => comment.id === parentId && comment.storyId === storyId && comment.parentId === null,
        );
        assertAllowed(parentId === null || isParentValid, "Replies belong to a comment of the same story");
        const writer = { id: user.id, name: user.name, group: getSubscriptionGroupName(user) };
        const comment = createCommentRecord(toText(storyId), { writer, age: sandboxStartTime - Date.now() }, parentId);
        return {
          data: toCommentResponse(state, comments.add({ ...comment, ...parseComment(request, null) }), user),
          message: "Comment posted",
        };
      },

      "POST /api/comment-section/report": ({ body }, user) => {
        const { comment_id: id, is_reported: isReported } = toPlainObject(body);
        const comment = findComment(id);
        if (isReported === true) comment.reportedBy.add(user.id);
        else comment.reportedBy.delete(user.id);
        return { data: toCommentResponse(state, comment, user) };
      },

      "PUT /api/comment-section/liked/:id": ({ params }, user) => {
        const comment = findComment(params.id);
        if (!comment.likedBy.delete(user.id)) comment.likedBy.add(user.id);
        return { data: toCommentResponse(state, comment, user) };
      },

      "PUT /api/comment-section/deleted/:id": ({ params }, user) => {
        const comment = findComment(params.id);
        assertAllowed(comment.writer.id === user.id || isAdministrator(user), "Only its writer can delete a comment");
        comment.isDeleted = true;
        return { data: toCommentResponse(state, comment, user) };
      },

      "PUT /api/comment-section/featured/:id": ({ params, body }, user) => {
        assertAllowed(isAdministrator(user), "Only administrators feature comments");
        const comment = findComment(params.id);
        comment.isFeatured = toPlainObject(body).is_featured === true;
        return { data: toCommentResponse(state, comment, user) };
      },

      "PUT /api/comment-section/:id": (request, user) => {
        requireSubscription(user);
        const comment = findComment(request.params.id);
        assertAllowed(comment.writer.id === user.id, "Only its writer can change a comment");
        Object.assign(comment, parseComment(request, comment.image), { updatedAt: Date.now() });
        return { data: toCommentResponse(state, comment, user) };
      },
    }),
  };
}

/** Comments on stories. */
export const commentsModule: ServiceModule = {
  createRoutes,
  scenarios: [
    {
      name: "Busy comments",
      accountType: "subscriber",
      prepare: ({ settings }) => `${settings.BASE_URL}/story-detail?${new URLSearchParams({ story_id: "delta-soil" })}`,
    },
  ],
};
