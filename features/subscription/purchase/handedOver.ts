import { sharedValue } from "../../../data/state/sharedValue";
import { onReaderGone } from "./news";
import type { GiftWishes } from "./Purchase";

/** What an earlier screen has found out for a purchase. No link and no message can write it. */
export const handedOver = {
  gift: sharedValue<GiftWishes | null>(null),
  /** Of a reader whom the student service knows, and nobody else has used. */
  studentId: sharedValue(""),
  clear() {
    handedOver.gift.set(null);
    handedOver.studentId.set("");
  },
};

onReaderGone(handedOver.clear);
