import { LockedSheet } from "../../components/LockedSheet";
import { PortalHost } from "../../components/overlay/PortalHost";
import { ToastBanner } from "../../components/ToastBanner";
import { VideoMiniPlayer } from "../../components/video/VideoMiniPlayer";
import { isSubscriberOnly } from "../../data/config/features";
import { useToggleLoginModalHook } from "../../data/hooksIndex";
import { floatingVideo, showPlayer, toast } from "../../data/state/shared";
import { useToastHook } from "../../theme/shell/useToastHook";
import { SubscribeNudge } from "../nudges/SubscribeNudge";
import { MessageOnShow } from "../push/MessageOnShow";
import { NudgeOnShow } from "../push/NudgeOnShow";
import { LoginPrompt } from "./LoginPrompt";
import { Player } from "./Player";
import { RefusedPayment } from "./RefusedPayment";

/** What any screen can have drawn over itself. */
export function Overlays() {
  const { showToast, toastMessage, toastType } = toast.useValue();
  const { closeToastMessage } = useToastHook();
  const { showSubscribeModal, onCloseSubscribe } = useToggleLoginModalHook();
  const video = floatingVideo.useValue();
  const isPlayerShown = showPlayer.useValue();
  return (
    <>
      <Player />
      {video ? (
        <VideoMiniPlayer videoUrl={video} setIsVideoUrl={floatingVideo.set} isBottomNav={isPlayerShown} />
      ) : null}
      <LoginPrompt />
      <RefusedPayment />
      <LockedSheet visible={showSubscribeModal && !isSubscriberOnly} locked="episode" onClose={onCloseSubscribe} />
      <NudgeOnShow />
      <SubscribeNudge />
      <PortalHost>
        <MessageOnShow />
        {showToast ? (
          <ToastBanner
            notificationMessage={toastMessage ?? undefined}
            toastType={toastType ?? undefined}
            closeAction={closeToastMessage}
          />
        ) : null}
      </PortalHost>
    </>
  );
}
