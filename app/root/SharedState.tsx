import type { Context, PropsWithChildren } from "react";

import {
  AppAccessContext,
  BottomTabBarShowHideContext,
  CurrentTrackContext,
  DraggableQueueContext,
  isCheckedLastPlayedContext,
  isCurrentTrackChangeableAContext,
  PlayerModalContext,
  RouteNavigationContext,
  showNudgeModalContext,
  showPlayerContext,
  VideoMiniPlayerContext,
} from "../../data/contexts";
import * as shared from "../../data/state/shared";
import type { SharedValue } from "../../data/state/sharedValue";
import { setDefaultTheme } from "./setDefaultTheme";

/** Hands a shared value with its setter to the components below, under the names that its context has for them. */
const handOn = <Value, Given extends object, Name extends keyof Given, Setter extends keyof Given>(
  Context: Context<Given>,
  value: SharedValue<NonNullable<Given[Name]> & Value>,
  name: Name,
  setter: Setter,
  more?: Partial<Given>,
) =>
  function Provider({ children }: PropsWithChildren) {
    const given = { ...more, [name]: value.useValue(), [setter]: value.set } as Given;
    return <Context value={given}>{children}</Context>;
  };

function PlayerModalState({ children }: PropsWithChildren) {
  return <PlayerModalContext value={shared.isPlayerModalOpened.useValue()}>{children}</PlayerModalContext>;
}

/** From the outermost to the innermost. */
const providers = [
  handOn(showNudgeModalContext, shared.showNudgeModal, "showNudgeModal", "setShowNudgeModal"),
  handOn(CurrentTrackContext, shared.currentTrack, "currentTrack", "setCurrentTrack"),
  handOn(DraggableQueueContext, shared.draggableQueueList, "draggableQueueList", "setDraggableQueueList"),
  handOn(isCheckedLastPlayedContext, shared.isCheckedLastPlayed, "isCheckedLastPlayed", "setIsCheckedLastPlayed"),
  handOn(AppAccessContext, shared.appAccessSettings, "appAccessSettings", "setAppAccessSettings", { setDefaultTheme }),
  handOn(showPlayerContext, shared.showPlayer, "showPlayer", "setShowPlayer"),
  handOn(
    isCurrentTrackChangeableAContext,
    shared.isCurrentTrackChangeable,
    "isCurrentTrackChangeable",
    "setIsCurrentTrackChangeable",
  ),
  handOn(BottomTabBarShowHideContext, shared.showHeaderFooter, "showHeaderFooter", "setShowHeaderFooter"),
  handOn(RouteNavigationContext, shared.routeNavigation, "routeNavigation", "setRouteNavigation"),
  PlayerModalState,
  handOn(VideoMiniPlayerContext, shared.floatingVideo, "videoUrl", "setIsVideoUrl"),
];

/** The state that screens, overlays and operations far apart in the tree share. */
export const SharedState = ({ children }: PropsWithChildren) =>
  providers.reduceRight((inner, Provider) => <Provider>{inner}</Provider>, children);
