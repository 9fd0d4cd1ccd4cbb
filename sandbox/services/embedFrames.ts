import { htmlResponse } from "../server/responses";
import type { Service } from "../server/service";

/** The page becomes what its own address says, and forgets the address. */
const script = `<script>
  const page = decodeURIComponent(location.hash.slice(1));
  history.replaceState(null, "", location.pathname);
  if (parent !== window) document.write(page);
</script>`;

/** Frames in which a browser runs what stories embed, apart from the app and from every service. */
export const embedFrames: Service = {
  name: "embedFrames",
  unlisted: true,
  settings: (origin) => ({
    EMBED_FRAMES_BASE_URL: origin,
  }),
  createRoutes: () => ({
    "GET /frame": () => htmlResponse({ title: "Embed", style: "", body: script }),
  }),
};
