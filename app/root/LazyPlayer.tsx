import { lazy, Suspense, useEffect, useState } from "react";

import { SectionErrorBoundary } from "../../components/SectionErrorBoundary";
import { currentRoute, currentTrack, showPlayer } from "../../data/state/globalState";
import { DASHBOARD_REDUCER, useQuery } from "../../data/store";

const PlayerRoot = lazy(async () => ({ default: (await import("../../features/player/PlayerRoot")).PlayerRoot }));

/** Delays loading the player's code, so that it doesn't slow down the home screen's first render. */
const PLAYER_DELAY_MS = 1000;

/** Loads the player after the home screen, or earlier when the user plays something. */
export function LazyPlayer() {
  const isPlayerRequested = showPlayer.useValue();
  const hasLeftSplash = currentRoute.useValue() !== "SplashScreen";
  const { loader } = useQuery(DASHBOARD_REDUCER, { key: "BULK_REQUEST_HOME_MOBILE_API", requiredKey: ["loader"] });
  const track = currentTrack.useValue();
  const [isDelayOver, setIsDelayOver] = useState(false);
  const isHomeLoaded = hasLeftSplash && !loader;

  useEffect(() => {
    if (!isHomeLoaded) return;
    const timer = setTimeout(() => setIsDelayOver(true), PLAYER_DELAY_MS);
    return () => clearTimeout(timer);
  }, [isHomeLoaded]);

  return isDelayOver || isPlayerRequested ? (
    <SectionErrorBoundary resetKey={track}>
      <Suspense fallback={null}>
        <PlayerRoot />
      </Suspense>
    </SectionErrorBoundary>
  ) : null;
}
