import { sharedValue } from "../../../data/state/sharedValue";
import type { Purchase } from "./Purchase";

/** A purchase that the platform has taken, until its reader has seen the thanks for it. */
export interface Finished {
  purchase: Purchase;
  /** The gift's letter, or the student's id. */
  followUp: "running" | "failed" | "done";
  message?: string;
  /** The thanks have been opened. Whatever the reader opens over them, they don't come back. */
  isShown?: boolean;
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

/** Calls whenever the reader of these news has gone. A guest who logs in goes on with what they have begun. */
export function onReaderGone(call: () => void) {
  let reader = purchaseNews.reader.get();
  return purchaseNews.reader.subscribe(() => {
    const hasLeft = reader !== "";
    reader = purchaseNews.reader.get();
    if (hasLeft) call();
  });
}
