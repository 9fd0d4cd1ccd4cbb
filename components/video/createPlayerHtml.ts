import { VIDEO_PLAYER_BASE_URL } from "../../data/config/settings";

export interface PlayerOptions {
  videoId: string;
  /** Start position in seconds. */
  start?: number;
  /** Starts playing automatically. */
  shouldAutoplay?: boolean;
  /** False for small players: hides annotations and the full-screen button. */
  isLarge?: boolean;
}

/**
 * Returns a page with the video platform's player. The page reports the player's state and follows the app's commands.
 */
export function createPlayerHtml({ videoId, start = 0, shouldAutoplay = false, isLarge = true }: PlayerOptions) {
  const options = {
    host: VIDEO_PLAYER_BASE_URL,
    width: "100%",
    height: "100%",
    videoId,
    playerVars: {
      start: Math.floor(start),
      autoplay: Number(shouldAutoplay),
      controls: 1,
      playsinline: 1,
      rel: 0,
      fs: Number(isLarge),
      iv_load_policy: isLarge ? 1 : 3,
    },
  };
  // Escaped, because "</script>" in a text would end the script.
  const optionsJson = JSON.stringify(options).replaceAll("<", "\\u003c");
  return `<!DOCTYPE html>
<html>
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width,initial-scale=1">
<meta name="referrer" content="strict-origin-when-cross-origin">
<style>html, body, #player { width: 100%; height: 100%; margin: 0; border: 0; overflow: hidden; background: #000 }</style>
</head>
<body>
<div id="player"></div>
<script>
  var player;
  function send(message) {
    window.ReactNativeWebView.postMessage(JSON.stringify(message));
  }
  function getCurrentTime() {
    return player && player.getCurrentTime ? player.getCurrentTime() : null;
  }
  function onYouTubeIframeAPIReady() {
    var options = ${optionsJson};
    options.playerVars.origin = location.origin;
    options.events = {
      onReady: function () { send({ type: "shown" }); },
      onStateChange: function (event) { send({ type: "state", isPlaying: event.data === 1 }); }
    };
    player = new YT.Player("player", options);
  }
  addEventListener("message", function (event) {
    if (event.source && event.source !== parent) return;
    if (event.data.command === "currentTime") send({ type: "currentTime", currentTime: getCurrentTime() });
    if (event.data.command === "pause" && player && player.pauseVideo) player.pauseVideo();
  });
</script>
<script src="${VIDEO_PLAYER_BASE_URL}/iframe_api" onerror="send({ type: 'failed' })"></script>
</body>
</html>`;
}
