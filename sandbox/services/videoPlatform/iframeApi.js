/* Puts the platform's player into another page, and lets that page control it. */
{
  const origin = new URL(document.currentScript.src).origin;

  window.YT = {
    PlayerState: { UNSTARTED: -1, ENDED: 0, PLAYING: 1, PAUSED: 2 },
    Player: class {
      constructor(place, { videoId, width = 640, height = 360, playerVars = {}, events = {} }) {
        this.frame = document.createElement("iframe");
        Object.assign(this.frame, { id: place, width, height, allow: "autoplay; fullscreen", title: "Video player" });
        this.frame.src = `${origin}/embed/${videoId}?${new URLSearchParams(playerVars)}`;
        document.getElementById(place).replaceWith(this.frame);
        this.second = 0;
        addEventListener("message", ({ source, data }) => {
          if (source !== this.frame.contentWindow) return;
          this.second = data.second;
          if (data.event === "ready") events.onReady?.({ target: this });
          if (data.event === "state") events.onStateChange?.({ target: this, data: data.state });
        });
      }
      ask = (command, ...given) => this.frame.contentWindow.postMessage({ command, given }, origin);
      getCurrentTime = () => this.second;
      playVideo = () => this.ask("play");
      pauseVideo = () => this.ask("pause");
      seekTo = (second) => this.ask("seek", second);
    },
  };
  window.onYouTubeIframeAPIReady?.();
}
