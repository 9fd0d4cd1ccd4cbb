import { content } from "../../content";
import { conversations } from "../../content/comments";
import type { Writer } from "../../content/comments/writers";
import type { WrittenComment } from "../../content/comments/written";
import { picture } from "../../content/desk/pictures";
import { now } from "../../content/desk/time";
import { fields, text, whole, type Call, type Part } from "../../server/service";
import type { Bearer } from "../../accounts";
import type { World } from "../../world";
import { forEveryone, forReaders, Refusal } from "./answers";
import { keepPicture } from "./uploads";

/** A comment, or a reply, which has a parent. */
interface Said {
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
  likedBefore: number;
  reportedBy: Set<number>;
  isFeatured: boolean;
  isDeleted: boolean;
}

const said = (storyId: string, written: WrittenComment, parent: number | null): Said => ({
  id: 0,
  storyId,
  parent,
  by: written.by,
  text: written.text ?? null,
  picture: written.picture ? picture(written.picture).key : null,
  createdAt: now - written.at,
  updatedAt: now - written.at,
  likes: new Set(),
  likedBefore: written.likes ?? 0,
  reportedBy: new Set(),
  isFeatured: written.isFeatured ?? false,
  isDeleted: written.isDeleted ?? false,
});

/** Every story's conversation. The ids of comments grow with time, and so do those of the replies to one. */
export function createComments() {
  const list: Said[] = [];
  const add = (comment: Said) => {
    comment.id = list.length + 1;
    list.push(comment);
    return comment;
  };
  const written = Object.entries(conversations).flatMap(([storyId, thread]) =>
    thread.map((comment) => ({ storyId, comment })),
  );
  for (const { storyId, comment } of written.sort((one, other) => other.comment.at - one.comment.at)) {
    const { id } = add(said(storyId, comment, null));
    for (const reply of comment.replies ?? []) add(said(storyId, reply, id));
  }
  return { list, add };
}

/** What the asker gets of a comment. Of a deleted one nothing is left but its place. */
function recordOf({ comments, settings }: World, comment: Said, asker: Bearer | null) {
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
    is_liked: asker ? likes.has(asker.id) : false,
    liked_count: comment.likedBefore + likes.size,
    is_deleted: isDeleted,
    is_reported: asker ? comment.reportedBy.has(asker.id) : false,
    is_featured: comment.isFeatured,
    is_author: !isDeleted && authors.some((author) => author.id === by.id),
    is_team: !isDeleted && by.isTeam === true,
    reply_count: comments.list.filter((reply) => reply.parent === id).length,
    replies: [],
    subscription_details: !isDeleted && by.group ? { group_name: by.group } : {},
  };
}

/** `count` is all that fits, whatever the page. `previous_comment_id` includes the comment that it names. */
function pageOf(world: World, among: readonly Said[], { query }: Call, asker: Bearer | null) {
  const newerThan = whole(query.latest_comment_id, 0);
  const upTo = whole(query.previous_comment_id, Infinity);
  const fitting = among
    .filter(({ isFeatured }) => !query.featured || isFeatured === (query.featured === "1"))
    .filter(({ id }) => id > newerThan && id <= upTo)
    .sort((one, other) => (query.sort === "asc" ? one.id - other.id : other.id - one.id));
  const start = whole(query.skip, 0);
  return {
    items: fitting
      .slice(start, start + whole(query.limit, fitting.length))
      .map((comment) => recordOf(world, comment, asker)),
    count: fitting.length,
  };
}

function open(world: World) {
  const { comments, users } = world;
  const { list } = comments;

  const groupOf = ({ email }: Bearer) => world.subscriptions.of(email).find(({ active }) => active)?.group_name;
  const isAdministrator = (reader: Bearer) => users.of(reader).is_admin === true;

  function find(id: unknown) {
    const found = list.find((comment) => comment.id === Number(id) && !comment.isDeleted);
    if (!found) throw new Refusal("This comment is no longer there");
    return found;
  }
  const mustBe = (isAllowed: boolean, why: string) => {
    if (!isAllowed) throw new Refusal(why);
  };
  const mustSubscribe = (reader: Bearer) =>
    mustBe(Boolean(groupOf(reader)), "Comments can be posted by subscribers only");

  /** What a body says: without the field, the picture stays as it was. */
  function written({ body }: Call, before: string | null) {
    const { comments: words, image, image_ext: type } = fields(body);
    const kept = image === undefined ? before : image === null ? null : keepPicture(world, image, type);
    const saying = typeof words === "string" && words ? words : null;
    mustBe(Boolean(saying ?? kept), "A comment needs a text or a picture");
    return { text: saying, picture: kept };
  }

  return {
    ...forEveryone(world, true, {
      "GET /api/comment-section/reply/:id/": (call, asker) => ({
        data: pageOf(
          world,
          list.filter(({ parent }) => parent === Number(call.params.id)),
          call,
          asker,
        ),
      }),
      "GET /api/comment-section/:id/": (call, asker) => ({
        data: pageOf(
          world,
          list.filter(({ storyId, parent }) => storyId === call.params.id && parent === null),
          call,
          asker,
        ),
      }),
    }),

    ...forReaders(world, true, {
      "POST /api/comment-section/": (call, reader) => {
        mustSubscribe(reader);
        const { story_id: storyId, parent_id: under } = fields(call.body);
        mustBe(
          content.stories.some(({ id }) => id === storyId),
          "Story not found",
        );
        const parent = under === undefined || under === null ? null : Number(under);
        const isThread = list.some((each) => each.id === parent && each.storyId === storyId && each.parent === null);
        mustBe(parent === null || isThread, "Replies belong to a comment of the same story");
        const by = { id: reader.id, name: reader.name, group: groupOf(reader) };
        const comment = said(text(storyId), { by, at: now - Date.now() }, parent);
        return {
          data: recordOf(world, comments.add({ ...comment, ...written(call, null) }), reader),
          message: "Comment posted",
        };
      },

      "POST /api/comment-section/report": ({ body }, reader) => {
        const { comment_id: id, is_reported: isReported } = fields(body);
        const comment = find(id);
        if (isReported === true) comment.reportedBy.add(reader.id);
        else comment.reportedBy.delete(reader.id);
        return { data: recordOf(world, comment, reader) };
      },

      "PUT /api/comment-section/liked/:id": ({ params }, reader) => {
        const comment = find(params.id);
        if (!comment.likes.delete(reader.id)) comment.likes.add(reader.id);
        return { data: recordOf(world, comment, reader) };
      },

      "PUT /api/comment-section/deleted/:id": ({ params }, reader) => {
        const comment = find(params.id);
        mustBe(comment.by.id === reader.id || isAdministrator(reader), "Only its writer can delete a comment");
        comment.isDeleted = true;
        return { data: recordOf(world, comment, reader) };
      },

      "PUT /api/comment-section/featured/:id": ({ params, body }, reader) => {
        mustBe(isAdministrator(reader), "Only administrators feature comments");
        const comment = find(params.id);
        comment.isFeatured = fields(body).is_featured === true;
        return { data: recordOf(world, comment, reader) };
      },

      "PUT /api/comment-section/:id": (call, reader) => {
        mustSubscribe(reader);
        const comment = find(call.params.id);
        mustBe(comment.by.id === reader.id, "Only its writer can change a comment");
        Object.assign(comment, written(call, comment.picture), { updatedAt: Date.now() });
        return { data: recordOf(world, comment, reader) };
      },
    }),
  };
}

/** What readers say under stories. */
export const comments: Part = {
  open,
  situations: [
    {
      name: "Busy comments",
      reader: "subscriber",
      prepare: ({ settings }) => `${settings.BASE_URL}/story-detail?${new URLSearchParams({ story_id: "delta-soil" })}`,
    },
  ],
};
