import type { PushMessage } from "../../platform/vendors/pushMessaging";
import { NudgeSheet } from "./NudgeSheet";

interface PushedOfferProps {
  visible: boolean;
  /** Push notification with an offer, such as a subscription. */
  message: Partial<PushMessage>;
  onClose: () => void;
  /** Opens the notification's destination and closes the sheet. */
  onPressNotification: (message: Partial<PushMessage>) => void;
}

/** Nudge that arrived as a push notification: a sheet with an offer, such as a subscription. */
export const PushSubscribeNudgeModal = ({ message, onPressNotification, ...sheetProps }: PushedOfferProps) => (
  <NudgeSheet
    {...sheetProps}
    label="Subscribe Notification Modal"
    nudgeType={message.data?.event_type}
    onPress={() => onPressNotification(message)}
  />
);
