import { LockedSheet } from "../../components/LockedSheet";
import { PortalHost } from "../../components/overlay/PortalHost";
import { ToastBanner } from "../../components/ToastBanner";
import { isSubscriberOnly } from "../../data/config/features";
import { useToggleLoginModalHook } from "../../data/hooksIndex";
import { toast } from "../../data/state/shared";
import { useToastHook } from "../../theme/shell/useToastHook";
import { LoginPrompt } from "./LoginPrompt";
import { Player } from "./Player";
import { RefusedPayment } from "./RefusedPayment";

/**
 * What any screen can have drawn over itself. Still to come, from below to above: the notification bar and its nudge,
 * the subscribe nudge and the floating video.
 */
export function Overlays() {
  const { showToast, toastMessage, toastType } = toast.useValue();
  const { closeToastMessage } = useToastHook();
  const { showSubscribeModal, onCloseSubscribe } = useToggleLoginModalHook();
  return (
    <>
      <Player />
      <LoginPrompt />
      <RefusedPayment />
      <LockedSheet visible={showSubscribeModal && !isSubscriberOnly} locked="episode" onClose={onCloseSubscribe} />
      <PortalHost>
        {showToast ? (
          <ToastBanner
            topNotification
            notificationMessage={toastMessage ?? undefined}
            toastType={toastType ?? undefined}
            closeAction={closeToastMessage}
          />
        ) : null}
      </PortalHost>
    </>
  );
}
