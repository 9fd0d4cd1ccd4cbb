import { lazy, Suspense, useEffect, useState } from "react";

import { SafetyNet } from "../../components/SafetyNet";
import { currentRoute, currentTrack, showPlayer } from "../../data/state/shared";
import { DASHBOARD_REDUCER, useQuery } from "../../data/store";

const PlayerRoot = lazy(async () => ({ default: (await import("../../features/player/PlayerRoot")).PlayerRoot }));

/** Milliseconds in which the first stories are drawn. */
const FIRST_LOOK = 1000;

/** Nothing of the player runs before the front page stands, unless the reader has asked for it. */
export function Player() {
  const isAsked = showPlayer.useValue();
  const hasStarted = currentRoute.useValue() !== "SplashScreen";
  const { loader } = useQuery(DASHBOARD_REDUCER, { key: "BULK_REQUEST_HOME_MOBILE_API", requiredKey: ["loader"] });
  const track = currentTrack.useValue();
  const [isDue, setIsDue] = useState(false);
  const hasPage = hasStarted && !loader;

  useEffect(() => {
    if (!hasPage) return;
    const timer = setTimeout(() => setIsDue(true), FIRST_LOOK);
    return () => clearTimeout(timer);
  }, [hasPage]);

  return isDue || isAsked ? (
    <SafetyNet shows={track}>
      <Suspense fallback={null}>
        <PlayerRoot />
      </Suspense>
    </SafetyNet>
  ) : null;
}
