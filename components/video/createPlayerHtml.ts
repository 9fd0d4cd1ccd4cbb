import { VIDEO_PLAYER_BASE_URL } from "../../data/config/settings";

export interface PlayerOptions {
  videoId: string;
  /** Where it begins, in seconds. */
  start?: number;
  /** Begins by itself. */
  isPlaying?: boolean;
  /** False where there is no room for its lists and notes, and no full screen. */
  isLarge?: boolean;
}

/** A page around the video platform's player. It tells what the player does, and answers what the app asks. */
export function createPlayerHtml({ videoId, start = 0, isPlaying = false, isLarge = true }: PlayerOptions) {
  const options = {
    host: VIDEO_PLAYER_BASE_URL,
    width: "100%",
    height: "100%",
    videoId,
    playerVars: {
      start: Math.floor(start),
      autoplay: Number(isPlaying),
      controls: 1,
      playsinline: 1,
      rel: 0,
      fs: Number(isLarge),
      iv_load_policy: isLarge ? 1 : 3,
    },
  };
  // In a script, a tag in the text would end it.
  const written = JSON.stringify(options).replaceAll("<", "\\u003c");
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
  function tell(message) {
    window.ReactNativeWebView.postMessage(JSON.stringify(message));
  }
  function second() {
    return player && player.getCurrentTime ? player.getCurrentTime() : null;
  }
  function onYouTubeIframeAPIReady() {
    var options = ${written};
    options.playerVars.origin = location.origin;
    options.events = {
      onReady: function () { tell({ type: "shown" }); },
      onStateChange: function (event) { tell({ type: "state", isPlaying: event.data === 1, second: second() }); }
    };
    player = new YT.Player("player", options);
  }
  document.addEventListener("fullscreenchange", function () {
    tell({ type: "fullScreen", isOn: Boolean(document.fullscreenElement), second: second() });
  });
  addEventListener("message", function (event) {
    if (event.source && event.source !== parent) return;
    if (event.data.ask === "second") tell({ type: "second", second: second() });
    if (event.data.ask === "pause" && player && player.pauseVideo) player.pauseVideo();
  });
</script>
<script src="${VIDEO_PLAYER_BASE_URL}/iframe_api" onerror="tell({ type: 'failed' })"></script>
</body>
</html>`;
}
