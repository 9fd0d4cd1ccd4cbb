import type { StoryComment } from "../../../data/records/comment";
import { setOnline } from "../../../data/testing/connection";
import { followsReader } from "../../../theme/testing/followsReader";
import { Comment } from "./Comment";
import { changeConversation } from "./heldConversation";

const reply: StoryComment = { id: 3, parent_id: 1, user_name: "Anju", comments: "Yes", is_team: true, liked_count: 1 };
const items: readonly StoryComment[] = [
  { id: 1, user_name: "Revati", comments: "Is it?", is_featured: true, reply_count: 1, replies: [reply] },
  { id: 2, is_deleted: true },
];
changeConversation("delta", () => ({ items, count: 2, sort: "desc", changes: 0 }));
beforeAll(() => setOnline(false)); // nobody asks for news

followsReader(<Comment ref={{ current: null }} story={{ id: "delta" }} />);
