import type { StoryComment } from "../../../data/records/comment";
import { setOnline } from "../../../data/testing/connection";
import { testFollowsSettings } from "../../../theme/testing/testFollowsSettings";
import { Comment } from "./Comment";
import { changeLoadedConversation } from "./loadedConversation";

const reply: StoryComment = { id: 3, parent_id: 1, user_name: "Anju", comments: "Yes", is_team: true, liked_count: 1 };
const comments: readonly StoryComment[] = [
  { id: 1, user_name: "Revati", comments: "Is it?", is_featured: true, reply_count: 1, replies: [reply] },
  { id: 2, is_deleted: true },
];
changeLoadedConversation("delta", () => ({ items: comments, count: 2, sort: "desc", revision: 0 }));
beforeAll(() => setOnline(false)); // disables polling

testFollowsSettings(<Comment ref={{ current: null }} story={{ id: "delta" }} />);
