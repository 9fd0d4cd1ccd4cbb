import type { PushMessage } from "../../platform/vendors/pushMessaging";
import { NudgeSheet } from "./NudgeSheet";

interface PushSubscribeNudgeModalProps {
  visible: boolean;
  /** Push notification with an offer, such as a subscription. */
  message: Partial<PushMessage>;
  onClose: () => void;
  /** Opens the notification's destination and closes the sheet. */
  onPressNotification: (message: Partial<PushMessage>) => void;
}

/** Sheet with an offer, such as a subscription, that arrived as a push notification while the app was open. */
export const PushSubscribeNudgeModal = ({
  message,
  onPressNotification,
  ...sheetProps
}: PushSubscribeNudgeModalProps) => (
  <NudgeSheet
    {...sheetProps}
    label="Subscribe Notification Modal"
    eventType={message.data?.event_type}
    onPress={() => onPressNotification(message)}
  />
);
