import { getField } from "../../data/store/plainObject";
import type { FrameHandle } from "../../platform/screen/EmbedFrame";
import { takeAudioFocus } from "../../platform/sound/takeAudioFocus";

/** Maximum time to wait for the playback position. A player that hasn't loaded never reports it. */
const RESPONSE_TIMEOUT_MS = 1000;

/** Exchanges messages with the web page that contains the video player. */
export function createPlayerBridge() {
  let embeddedPage: FrameHandle | null = null;
  let pendingResolvers: ((currentTime: number | null) => void)[] = [];
  const pause = () => embeddedPage?.postMessage({ command: "pause" });

  return {
    /** Ref callback for the `Embed` that shows the web page. */
    embeddedPageRef: (handle: FrameHandle | null) => void (embeddedPage = handle),
    handleMessage(message: unknown) {
      const type = getField(message, "type");
      if (type === "state" && getField(message, "isPlaying")) takeAudioFocus(pause);
      if (type !== "currentTime") return;
      const currentTime = getField(message, "currentTime");
      pendingResolvers.forEach((resolve) => resolve(typeof currentTime === "number" ? currentTime : null));
      pendingResolvers = [];
    },
    getCurrentTime: () =>
      new Promise<number | null>((resolve) => {
        pendingResolvers.push(resolve);
        setTimeout(resolve, RESPONSE_TIMEOUT_MS, null);
        embeddedPage?.postMessage({ command: "currentTime" });
      }),
  };
}
