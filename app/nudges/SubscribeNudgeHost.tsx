import { lazy, Suspense } from "react";

import { MoEngage } from "../../data/engagement/MoEngage";
import { currentRoute, showNudgeModal } from "../../data/state/globalState";

const SubscribeNudgeModal = lazy(async () => ({
  default: (await import("./SubscribeNudgeModal")).SubscribeNudgeModal,
}));

/** Renders the open nudge, a sheet that suggests a subscription. The sheet's code is loaded on first use. */
export function SubscribeNudgeHost() {
  const currentNudge = showNudgeModal.useValue();
  const screenName = currentRoute.useValue();
  if (!currentNudge.message?.event_type) return null;

  const close = () => {
    showNudgeModal.set({});
    MoEngage.captureEvent(MoEngage.Events.SKIPPED_SUBSCRIBE_NUDGE, { showNudgeModal: currentNudge, screenName });
  };
  return (
    <Suspense fallback={null}>
      <SubscribeNudgeModal message={currentNudge.message} screenName={screenName} onClose={close} />
    </Suspense>
  );
}
