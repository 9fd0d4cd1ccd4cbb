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
import type { GlobalState } from "../../data/state/createGlobalState";
import * as shared from "../../data/state/globalState";
import { setDefaultTheme } from "./setDefaultTheme";

/** Creates a context provider for a global state. Each context has its own field names for the value and its setter. */
const createProvider = <
  Value,
  ContextValue extends object,
  Name extends keyof ContextValue,
  Setter extends keyof ContextValue,
>(
  Context: Context<ContextValue>,
  globalState: GlobalState<NonNullable<ContextValue[Name]> & Value>,
  valueField: Name,
  setterField: Setter,
  otherFields?: Partial<ContextValue>,
) =>
  function Provider({ children }: PropsWithChildren) {
    const contextValue = {
      ...otherFields,
      [valueField]: globalState.useValue(),
      [setterField]: globalState.set,
    } as ContextValue;
    return <Context value={contextValue}>{children}</Context>;
  };

function IsPlayerModalOpenedProvider({ children }: PropsWithChildren) {
  return <PlayerModalContext value={shared.isPlayerModalOpened.useValue()}>{children}</PlayerModalContext>;
}

const providers = [
  createProvider(showNudgeModalContext, shared.showNudgeModal, "showNudgeModal", "setShowNudgeModal"),
  createProvider(CurrentTrackContext, shared.currentTrack, "currentTrack", "setCurrentTrack"),
  createProvider(DraggableQueueContext, shared.draggableQueueList, "draggableQueueList", "setDraggableQueueList"),
  createProvider(
    isCheckedLastPlayedContext,
    shared.isCheckedLastPlayed,
    "isCheckedLastPlayed",
    "setIsCheckedLastPlayed",
  ),
  createProvider(AppAccessContext, shared.appAccessSettings, "appAccessSettings", "setAppAccessSettings", {
    setDefaultTheme,
  }),
  createProvider(showPlayerContext, shared.showPlayer, "showPlayer", "setShowPlayer"),
  createProvider(
    isCurrentTrackChangeableAContext,
    shared.isCurrentTrackChangeable,
    "isCurrentTrackChangeable",
    "setIsCurrentTrackChangeable",
  ),
  createProvider(BottomTabBarShowHideContext, shared.showHeaderFooter, "showHeaderFooter", "setShowHeaderFooter"),
  createProvider(RouteNavigationContext, shared.routeNavigation, "routeNavigation", "setRouteNavigation"),
  IsPlayerModalOpenedProvider,
  createProvider(VideoMiniPlayerContext, shared.floatingVideo, "videoUrl", "setIsVideoUrl"),
];

export const SharedStateProviders = ({ children }: PropsWithChildren) =>
  providers.reduceRight((content, Provider) => <Provider>{content}</Provider>, children);
