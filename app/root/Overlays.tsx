import { PortalHost } from "../../components/overlay/PortalHost";
import { ToastBanner } from "../../components/ToastBanner";
import { useToastHook } from "../../theme/shell/useToastHook";
import type { ToastMessage } from "../../theme/ShellTheme";
import { LoginPrompt } from "./LoginPrompt";

/**
 * What any screen can have drawn over itself. Still to come, from below to above: the notification bar and its nudge,
 * the subscribe nudge, the mini player, the floating video, the player, and the paywall for podcasts.
 */
export function Overlays({ toast }: { toast: ToastMessage }) {
  const { closeToastMessage } = useToastHook();
  return (
    <>
      <LoginPrompt />
      <PortalHost>
        {toast.showToast ? (
          <ToastBanner
            topNotification
            notificationMessage={toast.toastMessage ?? undefined}
            toastType={toast.toastType ?? undefined}
            closeAction={closeToastMessage}
          />
        ) : null}
      </PortalHost>
    </>
  );
}
