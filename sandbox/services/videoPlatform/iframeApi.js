/* Runs in a page that embeds the video player. Provides the class `YT.Player`, which controls the player. */
{
  const origin = new URL(document.currentScript.src).origin;

  window.YT = {
    PlayerState: { UNSTARTED: -1, ENDED: 0, PLAYING: 1, PAUSED: 2 },
    Player: class {
      constructor(elementId, { videoId, width = 640, height = 360, playerVars = {}, events = {} }) {
        this.frame = document.createElement("iframe");
        Object.assign(this.frame, {
          id: elementId,
          width,
          height,
          allow: "autoplay; fullscreen",
          title: "Video player",
        });
        this.frame.src = `${origin}/embed/${videoId}?${new URLSearchParams(playerVars)}`;
        document.getElementById(elementId).replaceWith(this.frame);
        this.second = 0;
        addEventListener("message", ({ source, data }) => {
          if (source !== this.frame.contentWindow) return;
          this.second = data.second;
          if (data.event === "ready") events.onReady?.({ target: this });
          if (data.event === "state") events.onStateChange?.({ target: this, data: data.state });
        });
      }
      send = (command, ...args) => this.frame.contentWindow.postMessage({ command, args }, origin);
      getCurrentTime = () => this.second;
      playVideo = () => this.send("play");
      pauseVideo = () => this.send("pause");
      seekTo = (second) => this.send("seek", second);
    },
  };
  window.onYouTubeIframeAPIReady?.();
}
