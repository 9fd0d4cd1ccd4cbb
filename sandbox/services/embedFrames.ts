import { htmlResponse } from "../server/responses";
import type { Service } from "../server/service";

/** Replaces the page with the HTML from its URL hash, and clears the hash. */
const frameScript = `<script>
  const page = decodeURIComponent(location.hash.slice(1));
  history.replaceState(null, "", location.pathname);
  if (parent !== window) document.write(page);
</script>`;

/**
 * Serves the frames for third-party embeds in the web build. They come from a separate origin, so that embeds can't
 * access the app's data.
 */
export const embedFramesService: Service = {
  name: "embedFrames",
  isHiddenInPanel: true,
  createSettings: (origin) => ({
    EMBED_FRAMES_BASE_URL: origin,
  }),
  createRoutes: () => ({
    "GET /frame": () => htmlResponse({ title: "Embed", style: "", body: frameScript }),
  }),
};
