import { MoEngage } from "../../data/engagement/MoEngage";
import type { PlayerTrack, PodcastEpisode } from "../../data/records/podcast";
import { callEventAnalytics } from "../../platform/vendors/analytics";
import type { EventParameters } from "../../platform/vendors/analyticsCalls";
import { player } from "./player";

/** The analytics service expects the show's ID as `showName`, and its title as `showId`. */
const toEventParameters = ({ id, title, showId, showTitle, duration }: Partial<PodcastEpisode | PlayerTrack>) => ({
  id,
  item: title,
  showName: showId,
  showId: showTitle,
  duration: Number(duration),
});

export const logEpisodeEvent = (
  name: string,
  episode: Partial<PodcastEpisode | PlayerTrack>,
  extraParameters: EventParameters = {},
) => callEventAnalytics("logEvent", name, { ...toEventParameters(episode), ...extraParameters });

export const logPlayerEvent = (name: string, parameters: EventParameters = {}) =>
  callEventAnalytics("logEvent", name, parameters);

/** Sends an event about an audio track to MoEngage, an analytics service. Defaults to the active track. */
export function captureTrackEvent(event: string, track = player.getActiveTrack()) {
  if (track) MoEngage.captureEvent(event, track);
}
