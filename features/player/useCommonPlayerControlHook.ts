import type { RouteNavigation } from "../../data/contexts";
import { openLogin } from "../../data/session/openLogin";
import { addToQueue, fetchAndPlay, playEpisode } from "./play";

/**
 * What can be done with an episode wherever one is listed. What becomes of it is shown by the controls themselves,
 * which follow the player. The place is where a login that is needed first leads back to.
 */
export function useCommonPlayerControlHook(place: RouteNavigation = {}) {
  return {
    onOpenLogin: (type: string) => openLogin({ type, ...place }),
    onPlayIconClick: (asked: Parameters<typeof playEpisode>[0]) =>
      void playEpisode({ isPublicStory: true, ...asked }, place),
    onAddToQueue: (asked: Parameters<typeof addToQueue>[0]) =>
      void addToQueue({ isPublicStory: true, ...asked }, place),
    getEpisodeDetailandPlay: (asked: Parameters<typeof fetchAndPlay>[0]) => void fetchAndPlay(asked, place),
  };
}
