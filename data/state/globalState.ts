import type { PlaybackState } from "../../platform/sound/audioEngine";
import type { NudgeRequest, RouteNavigation, ToastMessage, VideoMiniPlayerRequest } from "../contexts";
import type { AppAccessSettings, AppearanceSettings } from "../records/appearance";
import type { PlayerTrack } from "../records/podcast";
import { createGlobalState } from "./createGlobalState";

/** What the reader chose of the app's look, and nothing else. */
export const chosenAppearance = createGlobalState<Partial<AppearanceSettings>>({});
/** What follows from that on this phone. */
export const appAccessSettings = createGlobalState<AppAccessSettings>({});
/** The name of the screen in front. */
export const currentRoute = createGlobalState("SplashScreen");
/** Where to go once the reader has logged in. */
export const routeNavigation = createGlobalState<RouteNavigation>({});
export const showHeaderFooter = createGlobalState(true);
export const showNudgeModal = createGlobalState<NudgeRequest>({});
/** What the banner at the top of the screen says. */
export const toast = createGlobalState<ToastMessage>({});
/** The video that floats over its story. */
export const floatingVideo = createGlobalState<VideoMiniPlayerRequest | "" | false>("");

/** What the player does with its track. */
export const playbackState = createGlobalState<PlaybackState>("none");
/** The episode that the reader has asked to hear, until the player has it. */
export const episodeToPlay = createGlobalState<string | null>(null);
/** Episodes on their way into the queue. */
export const episodesToAdd = createGlobalState<readonly string[]>([]);
/** The episode that plays or waits in the mini player; empty while there is none. */
export const currentTrack = createGlobalState<Partial<PlayerTrack>>({});
export const draggableQueueList = createGlobalState<readonly PlayerTrack[]>([]);
/** The episode last played has been settled in the player. */
export const isCheckedLastPlayed = createGlobalState(false);
/** False while the player changes to another track. */
export const isCurrentTrackChangeable = createGlobalState(true);
/** The mini player is shown. */
export const showPlayer = createGlobalState(false);
/** The episode whose download the reader is about to remove: the root asks whether they mean it. */
export const downloadToRemove = createGlobalState<string | null>(null);
/** In points, what the mini player takes from the screens; nothing while it isn't there. */
export const miniPlayerHeight = createGlobalState(0);
/** In points, what lies below the mini player on the tabs. */
export const tabBarHeight = createGlobalState(0);
/** The full player is open. */
export const isPlayerModalOpened = createGlobalState(false);
