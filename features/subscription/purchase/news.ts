import { sharedValue } from "../../../data/state/sharedValue";
import type { Purchase } from "./Purchase";

/** A purchase that the platform has taken, until its reader has seen the thanks for it. */
export interface Finished {
  purchase: Purchase;
  /** The gift's letter, or the student's id. */
  followUp: "running" | "failed" | "done";
  message?: string;
  /** The reader has closed the thanks. */
  isClosed?: boolean;
}

/** The platform gives nothing for a payment that has arrived. */
export interface Refused {
  purchase: Purchase;
  message: string;
}

/** What a reader has to hear of their purchases, wherever in the app they are. */
export const purchaseNews = {
  finished: sharedValue<readonly Finished[]>([]),
  refused: sharedValue<readonly Refused[]>([]),
  /** Whose news these are. */
  reader: sharedValue(""),
};
