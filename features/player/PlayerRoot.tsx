import { useEffect } from "react";
import { StyleSheet } from "react-native";
import { SafeAreaProvider } from "react-native-safe-area-context";

import { useKeyboardShown } from "../../components/useKeyboardShown";
import { HIDE_PLAYER_ROUTES, isTabName } from "../../data/records/routes";
import { reportProblem } from "../../data/reportProblem";
import {
  currentRoute,
  currentTrack,
  isCheckedLastPlayed,
  miniPlayerHeight,
  showPlayer,
  tabBarHeight,
} from "../../data/state/shared";
import { startMetrics } from "../../platform/screen/startMetrics";
import { attendPlayer } from "./attendPlayer";
import { MainPlayerSheet } from "./full/MainPlayerSheet";
import { MiniPlayer } from "./MiniPlayer";
import { RemoveDownload } from "./RemoveDownload";
import { closeMiniPlayer, restoreMiniPlayer } from "./visibility";

/** Whoever pays sees nothing beside it. The episode plays on. */
const WITHOUT_BAR: readonly string[] = ["Subscribe", "GiftSubscription", "GiftSubscriptionIAP"];

/** The player's part in the root: it plays whatever screen is shown, and has its bar over most of them. */
export function PlayerRoot() {
  const route = currentRoute.useValue();
  const isOpen = showPlayer.useValue();
  const isSettled = isCheckedLastPlayed.useValue();
  const hasTrack = Boolean(currentTrack.useValue().id);
  const isOnTab = isTabName(route);
  const belowOnTab = tabBarHeight.useValue();
  const isKeyboardShown = useKeyboardShown();
  const isHidden = HIDE_PLAYER_ROUTES.includes(route);
  const isShown = isOpen && isSettled && hasTrack && !isHidden && !isKeyboardShown && !WITHOUT_BAR.includes(route);

  useEffect(() => {
    attendPlayer();
    restoreMiniPlayer().catch(reportProblem);
  }, []);
  useEffect(() => {
    if (isHidden && showPlayer.get()) closeMiniPlayer();
  }, [isHidden]);
  useEffect(() => {
    if (!isShown) miniPlayerHeight.set(0);
  }, [isShown]);

  return (
    <>
      <MainPlayerSheet />
      <RemoveDownload />
      {isShown ? (
        <SafeAreaProvider initialMetrics={startMetrics} style={[styles.place, { bottom: isOnTab ? belowOnTab : 0 }]}>
          <MiniPlayer isOnTab={isOnTab} />
        </SafeAreaProvider>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({ place: { position: "absolute", left: 0, right: 0 } });
