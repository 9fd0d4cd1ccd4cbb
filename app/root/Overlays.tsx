import { LockedSheet } from "../../components/LockedSheet";
import { PortalHost } from "../../components/overlay/PortalHost";
import { SafetyNet } from "../../components/SafetyNet";
import { ToastBanner } from "../../components/ToastBanner";
import { VideoMiniPlayer } from "../../components/video/VideoMiniPlayer";
import { isSubscriberOnly } from "../../data/config/features";
import { useToggleLoginModalHook } from "../../data/hooksIndex";
import { currentRoute, floatingVideo, showPlayer, toast } from "../../data/state/shared";
import { useToastHook } from "../../theme/shell/useToastHook";
import { SubscribeNudge } from "../nudges/SubscribeNudge";
import { MessageOnShow } from "../push/MessageOnShow";
import { NudgeOnShow } from "../push/NudgeOnShow";
import { LoginPrompt } from "./LoginPrompt";
import { Player } from "./Player";
import { RefusedPayment } from "./RefusedPayment";

/** What any screen can have drawn over itself. What can't be drawn is tried again over the next one. */
export function Overlays() {
  const { showToast, toastMessage, toastType } = toast.useValue();
  const { closeToastMessage } = useToastHook();
  const { showSubscribeModal, onCloseSubscribe } = useToggleLoginModalHook();
  const video = floatingVideo.useValue();
  const isPlayerShown = showPlayer.useValue();
  const route = currentRoute.useValue();
  return (
    <>
      <Player />
      {video ? (
        <SafetyNet shows={video}>
          <VideoMiniPlayer videoUrl={video} setIsVideoUrl={floatingVideo.set} isBottomNav={isPlayerShown} />
        </SafetyNet>
      ) : null}
      <SafetyNet shows={route}>
        <LoginPrompt />
      </SafetyNet>
      <SafetyNet shows={route}>
        <RefusedPayment />
      </SafetyNet>
      <SafetyNet shows={route}>
        <LockedSheet visible={showSubscribeModal && !isSubscriberOnly} locked="episode" onClose={onCloseSubscribe} />
      </SafetyNet>
      <SafetyNet shows={route}>
        <NudgeOnShow />
      </SafetyNet>
      <SafetyNet shows={route}>
        <SubscribeNudge />
      </SafetyNet>
      <PortalHost>
        <SafetyNet shows={route}>
          <MessageOnShow />
        </SafetyNet>
        {showToast ? (
          <SafetyNet shows={toastMessage}>
            <ToastBanner
              notificationMessage={toastMessage ?? undefined}
              toastType={toastType ?? undefined}
              closeAction={closeToastMessage}
            />
          </SafetyNet>
        ) : null}
      </PortalHost>
    </>
  );
}
