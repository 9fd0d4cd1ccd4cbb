import type { PictureName } from "../builders/pictures";
import type { Writer } from "./writers";

/** A comment or reply that exists when the sandbox starts. */
export interface SampleComment {
  writer: Writer;
  /** Milliseconds since the comment was posted. */
  age: number;
  text?: string;
  picture?: PictureName;
  likes?: number;
  isFeatured?: true;
  isDeleted?: true;
  /** Only comments can have replies. */
  replies?: readonly SampleComment[];
}

/** Comments by story id. */
export type Conversations = Readonly<Record<string, readonly SampleComment[]>>;
