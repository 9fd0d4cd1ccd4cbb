import type { PlaybackState } from "../../platform/sound/audioEngine";
import type { NudgeRequest, RouteNavigation, ToastMessage, VideoMiniPlayerRequest } from "../contexts";
import type { AppAccessSettings, Look } from "../records/appearance";
import type { PlayerTrack } from "../records/podcast";
import { sharedValue } from "./sharedValue";

/** What the reader chose of the app's look, and nothing else. */
export const chosenLook = sharedValue<Partial<Look>>({});
/** What follows from that on this phone. */
export const appAccessSettings = sharedValue<AppAccessSettings>({});
/** The name of the screen in front. */
export const currentRoute = sharedValue("SplashScreen");
/** Where to go once the reader has logged in. */
export const routeNavigation = sharedValue<RouteNavigation>({});
export const showHeaderFooter = sharedValue(true);
export const showNudgeModal = sharedValue<NudgeRequest>({});
/** What the banner at the top of the screen says. */
export const toast = sharedValue<ToastMessage>({});
/** The video that floats over its story. */
export const floatingVideo = sharedValue<VideoMiniPlayerRequest | "" | false>("");

/** What the player does with its track. */
export const playbackState = sharedValue<PlaybackState>("none");
/** The episode that the reader has asked to hear, until the player has it. */
export const episodeToPlay = sharedValue<string | null>(null);
/** Episodes on their way into the queue. */
export const episodesToAdd = sharedValue<readonly string[]>([]);
/** The episode that plays or waits in the mini player; empty while there is none. */
export const currentTrack = sharedValue<Partial<PlayerTrack>>({});
export const draggableQueueList = sharedValue<readonly PlayerTrack[]>([]);
/** The episode last played has been settled in the player. */
export const isCheckedLastPlayed = sharedValue(false);
/** False while the player changes to another track. */
export const isCurrentTrackChangeable = sharedValue(true);
/** The mini player is shown. */
export const showPlayer = sharedValue(false);
/** The episode whose download the reader is about to remove: the root asks whether they mean it. */
export const downloadToRemove = sharedValue<string | null>(null);
/** In points, what the mini player takes from the screens; nothing while it isn't there. */
export const miniPlayerHeight = sharedValue(0);
/** In points, what lies below the mini player on the tabs. */
export const tabBarHeight = sharedValue(0);
/** The full player is open. */
export const isPlayerModalOpened = sharedValue(false);
