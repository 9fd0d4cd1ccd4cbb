import { useState, type PropsWithChildren } from "react";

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
  type FloatingVideo,
  type NudgeRequest,
  type RouteNavigation,
} from "../../data/contexts";
import type { AppAccessSettings } from "../../data/records/appearance";
import type { PlayerTrack } from "../../data/records/podcast";
import { setDefaultTheme } from "./setDefaultTheme";

/** The state that screens, overlays and operations far apart in the tree share. */
export function SharedState({ children }: PropsWithChildren) {
  const [showNudgeModal, setShowNudgeModal] = useState<NudgeRequest>({});
  const [currentTrack, setCurrentTrack] = useState<Partial<PlayerTrack>>({});
  const [draggableQueueList, setDraggableQueueList] = useState<readonly PlayerTrack[]>([]);
  const [isCheckedLastPlayed, setIsCheckedLastPlayed] = useState(false);
  const [appAccessSettings, setAppAccessSettings] = useState<AppAccessSettings>({});
  const [showPlayer, setShowPlayer] = useState(false);
  const [isCurrentTrackChangeable, setIsCurrentTrackChangeable] = useState(true);
  const [showHeaderFooter, setShowHeaderFooter] = useState(true);
  const [routeNavigation, setRouteNavigation] = useState<RouteNavigation>({});
  const [isPlayedModalOpened] = useState(false);
  const [videoUrl, setIsVideoUrl] = useState<FloatingVideo | "" | false>("");

  return (
    <showNudgeModalContext.Provider value={{ showNudgeModal, setShowNudgeModal }}>
      <CurrentTrackContext.Provider value={{ currentTrack, setCurrentTrack }}>
        <DraggableQueueContext.Provider value={{ draggableQueueList, setDraggableQueueList }}>
          <isCheckedLastPlayedContext.Provider value={{ isCheckedLastPlayed, setIsCheckedLastPlayed }}>
            <AppAccessContext.Provider value={{ appAccessSettings, setAppAccessSettings, setDefaultTheme }}>
              <showPlayerContext.Provider value={{ showPlayer, setShowPlayer }}>
                <isCurrentTrackChangeableAContext.Provider
                  value={{ isCurrentTrackChangeable, setIsCurrentTrackChangeable }}
                >
                  <BottomTabBarShowHideContext.Provider value={{ showHeaderFooter, setShowHeaderFooter }}>
                    <RouteNavigationContext.Provider value={{ routeNavigation, setRouteNavigation }}>
                      <PlayerModalContext.Provider value={isPlayedModalOpened}>
                        <VideoMiniPlayerContext.Provider value={{ videoUrl, setIsVideoUrl }}>
                          {children}
                        </VideoMiniPlayerContext.Provider>
                      </PlayerModalContext.Provider>
                    </RouteNavigationContext.Provider>
                  </BottomTabBarShowHideContext.Provider>
                </isCurrentTrackChangeableAContext.Provider>
              </showPlayerContext.Provider>
            </AppAccessContext.Provider>
          </isCheckedLastPlayedContext.Provider>
        </DraggableQueueContext.Provider>
      </CurrentTrackContext.Provider>
    </showNudgeModalContext.Provider>
  );
}
