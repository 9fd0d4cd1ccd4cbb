import type { RouteNavigation } from "../../data/contexts";
import { openLogin } from "../../data/session/openLogin";
import { addToQueue, fetchAndPlay, playEpisode } from "./play";

/**
 * What can be done with an episode wherever one is listed. What becomes of it is shown by the controls themselves,
 * which follow the player. The place is where a login that is needed first leads back to.
 */
export function useCommonPlayerControlHook(returnTo: RouteNavigation = {}) {
  return {
    onOpenLogin: (type: string) => openLogin({ type, ...returnTo }),
    onPlayIconClick: (options: Parameters<typeof playEpisode>[0]) =>
      void playEpisode({ isPublicStory: true, ...options }, returnTo),
    onAddToQueue: (options: Parameters<typeof addToQueue>[0]) =>
      void addToQueue({ isPublicStory: true, ...options }, returnTo),
    getEpisodeDetailandPlay: (options: Parameters<typeof fetchAndPlay>[0]) => void fetchAndPlay(options, returnTo),
  };
}
