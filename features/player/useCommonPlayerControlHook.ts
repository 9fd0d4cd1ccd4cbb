import type { RouteAfterLogin } from "../../data/contexts";
import { openLogin } from "../../data/session/openLogin";
import { addToQueue, fetchAndPlay, playEpisode } from "./play";

/**
 * Returns the playback actions for episodes. If an action requires a login, the user returns to the screen in
 * `returnTo` afterwards.
 */
export function useCommonPlayerControlHook(returnTo: RouteAfterLogin = {}) {
  return {
    /** Opens the login prompt. `reason` is the action that requires the login, such as "follow". */
    onOpenLogin: (reason: string) => openLogin({ type: reason, ...returnTo }),
    onPlayIconClick: (options: Parameters<typeof playEpisode>[0]) =>
      void playEpisode({ isPublicStory: true, ...options }, returnTo),
    onAddToQueue: (options: Parameters<typeof addToQueue>[0]) =>
      void addToQueue({ isPublicStory: true, ...options }, returnTo),
    getEpisodeDetailandPlay: (options: Parameters<typeof fetchAndPlay>[0]) => void fetchAndPlay(options, returnTo),
  };
}
