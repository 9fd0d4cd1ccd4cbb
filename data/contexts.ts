// These contexts are exported for other projects that import this code. This app only uses `AppAccessContext`, and
// reads all other values from `state/globalState.ts`.

import { createContext, type Dispatch, type SetStateAction } from "react";

import type { AppAccessSettings, PaletteName } from "./records/appearance";
import type { PlayerTrack } from "./records/podcast";

type Setter<Value> = Dispatch<SetStateAction<Value>>;

/** The root component provides all values. Without it, consumers get an empty object. */
const createSharedContext = <Value extends object>() => createContext<Partial<Value>>({});

/** Accessibility settings. */
export const AppAccessContext = createSharedContext<{
  appAccessSettings: AppAccessSettings;
  setAppAccessSettings: Setter<AppAccessSettings>;
  /** With `dontStore`, the theme isn't saved, so it only lasts until the app closes. */
  setDefaultTheme: (name: PaletteName | "", dontStore?: boolean) => void;
}>();

export const CurrentTrackContext = createSharedContext<{
  /** Empty if there is no current track. */
  currentTrack: Partial<PlayerTrack>;
  setCurrentTrack: Setter<Partial<PlayerTrack>>;
}>();

/** Episodes in the user's queue. */
export const DraggableQueueContext = createSharedContext<{
  draggableQueueList: readonly PlayerTrack[];
  setDraggableQueueList: Setter<readonly PlayerTrack[]>;
}>();

/** True once the last played episode has been restored, or another one has started. */
export const isCheckedLastPlayedContext = createSharedContext<{
  isCheckedLastPlayed: boolean;
  setIsCheckedLastPlayed: Setter<boolean>;
}>();

/** True if the mini player is visible. */
export const showPlayerContext = createSharedContext<{ showPlayer: boolean; setShowPlayer: Setter<boolean> }>();

/** False while the player loads another track. */
export const isCurrentTrackChangeableAContext = createSharedContext<{
  isCurrentTrackChangeable: boolean;
  setIsCurrentTrackChangeable: Setter<boolean>;
}>();

/** True if the header and the tab bar are visible. */
export const BottomTabBarShowHideContext = createSharedContext<{
  showHeaderFooter: boolean;
  setShowHeaderFooter: Setter<boolean>;
}>();

/** Route to open after the login. */
export interface RouteNavigation {
  navigateTo?: string;
  navigateParams?: object;
}

/** The route to open after the login, which all screens share. */
export const RouteNavigationContext = createSharedContext<{
  routeNavigation: RouteNavigation;
  setRouteNavigation: Setter<RouteNavigation>;
}>();

/** True if the full-screen podcast player is open. */
export const PlayerModalContext = createContext(false);

export interface VideoPlayerHandle {
  /** Resolves to the playback position in seconds, or to null if there is no player. */
  getCurrentTime(): Promise<number | null>;
}

/** Request to open a video in the floating player. */
export interface VideoMiniPlayerRequest {
  /** Id of the YouTube video, not a URL. */
  url: string;
  /** Start position in seconds. */
  start: number;
  /** Called when the user moves the video back into its story. `clear` closes the floating player. */
  callback: (player: VideoPlayerHandle | null, clear: () => void) => void;
}

export const VideoMiniPlayerContext = createSharedContext<{
  /** Not a URL, but the video in the floating player. Empty or false if the player is closed. */
  videoUrl: VideoMiniPlayerRequest | "" | false;
  /** Opens a video in the floating player, or closes the player. */
  setIsVideoUrl: Setter<VideoMiniPlayerRequest | "" | false>;
}>();

/** Request to open a nudge, which is a bottom sheet. `event_type` must be a key of `notificationEventConfig`. */
export interface NudgeRequest {
  message?: { event_type?: string };
}

/** The open nudge. Empty if none is open. */
export const showNudgeModalContext = createSharedContext<{
  showNudgeModal: NudgeRequest;
  setShowNudgeModal: Setter<NudgeRequest>;
}>();

export interface ToastMessage {
  toastMessage?: string | null;
  showToast?: boolean;
  toastType?: "success" | "error" | null;
}
