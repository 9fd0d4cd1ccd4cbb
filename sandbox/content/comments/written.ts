import type { PictureName } from "../desk/pictures";
import type { Writer } from "./writers";

/** A comment or a reply as the sandbox begins with it. */
export interface WrittenComment {
  by: Writer;
  /** How long ago. */
  at: number;
  text?: string;
  picture?: PictureName;
  likes?: number;
  isFeatured?: true;
  isDeleted?: true;
  /** Only a comment has them. */
  replies?: readonly WrittenComment[];
}

/** By the id of their story. */
export type Conversations = Readonly<Record<string, readonly WrittenComment[]>>;
