import type { PictureName } from "../desk/pictures";
import type { Writer } from "./writers";

/** A comment or reply with which the sandbox starts. */
export interface SampleComment {
  writer: Writer;
  /** Milliseconds since the comment was posted. */
  age: number;
  text?: string;
  picture?: PictureName;
  likes?: number;
  isFeatured?: true;
  isDeleted?: true;
  /** Replies have no replies of their own. */
  replies?: readonly SampleComment[];
}

/** Comments by story id. */
export type Conversations = Readonly<Record<string, readonly SampleComment[]>>;
