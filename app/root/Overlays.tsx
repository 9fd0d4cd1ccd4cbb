import { LazyArticlePaywall } from "../../components/LazyArticlePaywall";
import { SectionErrorBoundary } from "../../components/SectionErrorBoundary";
import { ToastBanner } from "../../components/ToastBanner";
import { PortalHost } from "../../components/overlay/PortalHost";
import { VideoMiniPlayer } from "../../components/video/VideoMiniPlayer";
import { isSubscriberOnly } from "../../data/config/features";
import { useToggleLoginModalHook } from "../../data/hooksIndex";
import { currentRoute, floatingVideo, showPlayer, toast } from "../../data/state/globalState";
import { useToastHook } from "../../theme/shell/useToastHook";
import { SubscribeNudgeHost } from "../nudges/SubscribeNudgeHost";
import { PushNotificationHost } from "../push/PushNotificationHost";
import { PushNudgeHost } from "../push/PushNudgeHost";
import { LazyPlayer } from "./LazyPlayer";
import { LoginPrompt } from "./LoginPrompt";
import { RefusedPaymentModal } from "./RefusedPaymentModal";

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
      <LazyPlayer />
      {video ? (
        <SectionErrorBoundary resetKey={video}>
          <VideoMiniPlayer videoUrl={video} setIsVideoUrl={floatingVideo.set} isBottomNav={isPlayerShown} />
        </SectionErrorBoundary>
      ) : null}
      <SectionErrorBoundary resetKey={route}>
        <LoginPrompt />
      </SectionErrorBoundary>
      <SectionErrorBoundary resetKey={route}>
        <RefusedPaymentModal />
      </SectionErrorBoundary>
      <SectionErrorBoundary resetKey={route}>
        <LazyArticlePaywall
          visible={showSubscribeModal && !isSubscriberOnly}
          locked="episode"
          onClose={onCloseSubscribe}
        />
      </SectionErrorBoundary>
      <SectionErrorBoundary resetKey={route}>
        <PushNudgeHost />
      </SectionErrorBoundary>
      <SectionErrorBoundary resetKey={route}>
        <SubscribeNudgeHost />
      </SectionErrorBoundary>
      <PortalHost>
        <SectionErrorBoundary resetKey={route}>
          <PushNotificationHost />
        </SectionErrorBoundary>
        {showToast ? (
          <SectionErrorBoundary resetKey={toastMessage}>
            <ToastBanner
              notificationMessage={toastMessage ?? undefined}
              toastType={toastType ?? undefined}
              closeAction={closeToastMessage}
            />
          </SectionErrorBoundary>
        ) : null}
      </PortalHost>
    </>
  );
}
