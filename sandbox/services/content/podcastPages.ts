import type { Service } from "../../server/service";

/** Shows and episodes as the website shows them, where shared links lead. */
export const podcastPages: Service["open"] = () => ({});
