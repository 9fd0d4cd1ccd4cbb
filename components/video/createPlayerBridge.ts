import { getField } from "../../data/store/plainObject";
import type { FrameHandle } from "../../platform/screen/EmbedFrame";
import { takeAudioFocus } from "../../platform/sound/takeAudioFocus";

/** How long a player may take to tell its second. One that never loaded doesn't. */
const RESPONSE_TIMEOUT_MS = 1000;

/** Speaks with the page that holds a player. */
export function createPlayerBridge() {
  let frame: FrameHandle | null = null;
  let waiting: ((second: number | null) => void)[] = [];
  const pause = () => frame?.send({ ask: "pause" });

  return {
    /** The reference of the page's frame. */
    connect: (handle: FrameHandle | null) => void (frame = handle),
    handleMessage(message: unknown) {
      const type = getField(message, "type");
      if (type === "state" && getField(message, "isPlaying")) takeAudioFocus(pause);
      if (type !== "second") return;
      const second = getField(message, "second");
      waiting.forEach((resolve) => resolve(typeof second === "number" ? second : null));
      waiting = [];
    },
    getCurrentTime: () =>
      new Promise<number | null>((resolve) => {
        waiting.push(resolve);
        setTimeout(resolve, RESPONSE_TIMEOUT_MS, null);
        frame?.send({ ask: "second" });
      }),
  };
}
