// For callers outside the app: no screen uses them but `AppAccessContext`. The app has the values of `state/globalState.ts`.

import { createContext, type Dispatch, type SetStateAction } from "react";

import type { AppAccessSettings, PaletteName } from "./records/appearance";
import type { PlayerTrack } from "./records/podcast";

type Setter<Value> = Dispatch<SetStateAction<Value>>;

/** The root gives every value; without it a reader sees an empty record. */
const createSharedContext = <Value extends object>() => createContext<Partial<Value>>({});

export const AppAccessContext = createSharedContext<{
  appAccessSettings: AppAccessSettings;
  setAppAccessSettings: Setter<AppAccessSettings>;
  /** With `dontStore` the choice lasts until the next start. */
  setDefaultTheme: (name: PaletteName | "", dontStore?: boolean) => void;
}>();

export const CurrentTrackContext = createSharedContext<{
  /** Empty while nothing is current. */
  currentTrack: Partial<PlayerTrack>;
  setCurrentTrack: Setter<Partial<PlayerTrack>>;
}>();

export const DraggableQueueContext = createSharedContext<{
  draggableQueueList: readonly PlayerTrack[];
  setDraggableQueueList: Setter<readonly PlayerTrack[]>;
}>();

/** Whether the episode last played has been settled in the player. */
export const isCheckedLastPlayedContext = createSharedContext<{
  isCheckedLastPlayed: boolean;
  setIsCheckedLastPlayed: Setter<boolean>;
}>();

/** Whether the mini player is shown. */
export const showPlayerContext = createSharedContext<{ showPlayer: boolean; setShowPlayer: Setter<boolean> }>();

/** False while the player changes to another track. */
export const isCurrentTrackChangeableAContext = createSharedContext<{
  isCurrentTrackChangeable: boolean;
  setIsCurrentTrackChangeable: Setter<boolean>;
}>();

export const BottomTabBarShowHideContext = createSharedContext<{
  showHeaderFooter: boolean;
  setShowHeaderFooter: Setter<boolean>;
}>();

/** Where to go once the reader has logged in. */
export interface RouteNavigation {
  navigateTo?: string;
  navigateParams?: object;
}

export const RouteNavigationContext = createSharedContext<{
  routeNavigation: RouteNavigation;
  setRouteNavigation: Setter<RouteNavigation>;
}>();

/** Whether the full player is open: a plain flag. */
export const PlayerModalContext = createContext(false);

export interface VideoPlayerHandle {
  /** The second that plays; null when there is no player to ask. */
  getCurrentTime(): Promise<number | null>;
}

/** Asks the root to let a video float over the screen. */
export interface VideoMiniPlayerRequest {
  /** The video's id on the video platform. */
  url: string;
  /** Where it goes on, in seconds. */
  start: number;
  /** Takes the video back into its story. */
  callback: (player: VideoPlayerHandle | null, clear: () => void) => void;
}

export const VideoMiniPlayerContext = createSharedContext<{
  /** Empty or false while no video floats. */
  videoUrl: VideoMiniPlayerRequest | "" | false;
  setIsVideoUrl: Setter<VideoMiniPlayerRequest | "" | false>;
}>();

/** Open once its message names an event of `notificationEventConfig`. */
export interface NudgeRequest {
  message?: { event_type?: string };
}

export const showNudgeModalContext = createSharedContext<{
  showNudgeModal: NudgeRequest;
  setShowNudgeModal: Setter<NudgeRequest>;
}>();

export interface ToastMessage {
  toastMessage?: string | null;
  showToast?: boolean;
  toastType?: "success" | "error" | null;
}
