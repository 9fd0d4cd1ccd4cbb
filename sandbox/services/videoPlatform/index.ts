import { readFile } from "node:fs/promises";
import { join } from "node:path";

import { lookUp } from "../../../data/utilities/lookUp";
import { videos, type Video } from "../../content/videos";
import { htmlResponse } from "../../server/responses";
import type { Service } from "../../server/service";

const createScriptResponse = async (name: string) =>
  new Response(await readFile(join(__dirname, name)), { headers: { "content-type": "text/javascript" } });

const playerStyle = `
  @font-face { font-family: hindi; src: url("/hindi.ttf") }
  * { box-sizing: border-box }
  body { margin: 0; height: 100vh; overflow: hidden; background: #000; color: #fff; font: 15px/1.4 system-ui, hindi, sans-serif }
  body > * { position: absolute; inset: 0 }
  img { position: absolute; width: 100%; height: 100%; object-fit: cover; opacity: 0; transition: opacity .8s } img.visible { opacity: 1 }
  #caption { inset: auto 8% 48px; text-align: center; text-shadow: 0 0 6px #000, 0 0 2px #000 }
  #title { inset: 0 0 auto; padding: 10px 14px 24px; background: linear-gradient(#000a, #0000); font-weight: 600 }
  #bar { inset: auto 0 0; display: flex; align-items: center; gap: 8px; padding: 0 10px; height: 40px; background: linear-gradient(#0000, #000c) }
  button { border: 0; background: none; padding: 8px; width: 36px; height: 36px } svg { display: block; width: 100%; fill: #fff }
  #large-play-button { margin: auto; width: 64px; height: 64px; padding: 16px; border-radius: 50%; background: #000a } [hidden] { display: none !important }
  input { flex: 1; accent-color: #e33; min-width: 0 } .refused { display: grid; place-content: center; padding: 2rem; text-align: center }
  @media (max-height: 160px) { #caption { display: none } }
`;

const renderIcon = (path: string) => `<svg viewBox="0 0 20 20"><path d="${path}"/></svg>`;
const playIcon = renderIcon("M4 2l13 8-13 8z");
const fullScreenIcon = renderIcon("M2 2h6v2H4v4H2zM12 2h6v6h-2V4h-4zM2 12h2v4h4v2H2zM16 12h2v6h-6v-2h4z");

const createPlayerPage = (video: Video, imageBaseUrl: string) =>
  htmlResponse({
    title: video.title,
    style: playerStyle,
    body: `<div id="scenes">${video.scenes.map(({ key }) => `<img src="${imageBaseUrl}${key}" alt="">`).join("")}</div>
<div id="title">${video.title}</div><div id="caption"></div><button id="large-play-button" aria-label="Play">${playIcon}</button>
<div id="bar"><button id="play" aria-label="Play">${playIcon}</button><input id="position" type="range" step="any" aria-label="Position"><span id="clock"></span><button id="full-screen" aria-label="Full screen">${fullScreenIcon}</button></div>
<script>window.captions = ${JSON.stringify(video.scenes.map(({ caption }) => caption))}</script><script src="/player.js"></script>`,
  });

const createErrorPage = (message: string) =>
  htmlResponse({
    title: message,
    style: playerStyle,
    body: `<div class="refused"><b>${message}</b><small>Watch it on the video platform</small></div>`,
  });

/** The video platform: its player, and the thumbnails of videos. */
export const videoPlatformService: Service = {
  name: "videoPlatform",
  isHiddenInPanel: true,
  createSettings: (origin) => ({
    VIDEO_PLATFORM_BASE_URL: origin,
    VIDEO_PLAYER_BASE_URL: origin,
    VIDEO_PICTURES_BASE_URL: origin,
    discordVideoUrl: `${origin}/embed/community-help`,
  }),
  createRoutes: ({ settings }) => ({
    "GET /iframe_api": () => createScriptResponse("iframeApi.js"),
    "GET /player.js": () => createScriptResponse("player.js"),
    "GET /hindi.ttf": () => Response.redirect(`${settings.BASE_URL}/fonts/hindi.ttf`),

    /** Returns an error page if the request has no `Referer` header, as the real player does. */
    "GET /embed/:id": ({ params: { id = "" }, headers: { referer } }) => {
      const video = lookUp(videos, id);
      if (!referer) return createErrorPage("Error 153. Video player configuration error");
      return video ? createPlayerPage(video, settings.S3_BASE_URL ?? "") : createErrorPage("Video unavailable");
    },

    "GET /vi/:id/hqdefault.jpg": ({ params: { id = "" } }) => {
      const firstScene = lookUp(videos, id)?.scenes[0];
      return firstScene
        ? Response.redirect(`${settings.S3_BASE_URL}${firstScene.key}`)
        : new Response("No such picture\n", { status: 404 });
    },
  }),
};
