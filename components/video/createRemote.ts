import { own } from "../../data/store/fields";
import type { FrameHandle } from "../../platform/screen/EmbedFrame";
import { takeOver } from "../../platform/sound/takeOver";

/** How long a player may take to tell its second. One that never loaded doesn't. */
const PATIENCE = 1000;

/** Speaks with the page that holds a player. */
export function createRemote() {
  let frame: FrameHandle | null = null;
  let waiting: ((second: number | null) => void)[] = [];
  const pause = () => frame?.send({ ask: "pause" });

  return {
    /** The reference of the page's frame. */
    connect: (handle: FrameHandle | null) => void (frame = handle),
    hear(message: unknown) {
      const type = own(message, "type");
      if (type === "state" && own(message, "isPlaying")) takeOver(pause);
      if (type !== "second") return;
      const second = own(message, "second");
      waiting.forEach((answer) => answer(typeof second === "number" ? second : null));
      waiting = [];
    },
    getCurrentTime: () =>
      new Promise<number | null>((answer) => {
        waiting.push(answer);
        setTimeout(answer, PATIENCE, null);
        frame?.send({ ask: "second" });
      }),
  };
}
