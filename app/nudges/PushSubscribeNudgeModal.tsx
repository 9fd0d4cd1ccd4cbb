import type { PushMessage } from "../../platform/vendors/pushMessaging";
import { NudgeSheet } from "./NudgeSheet";

interface PushNudgeProps {
  visible: boolean;
  message: Partial<PushMessage>;
  onClose: () => void;
  /** Opens the notification's destination and closes the sheet. */
  onPressNotification: (message: Partial<PushMessage>) => void;
}

/** Nudge that arrived as a push notification: a sheet that suggests something, such as a subscription or a product. */
export const PushSubscribeNudgeModal = ({ message, onPressNotification, ...sheetProps }: PushNudgeProps) => (
  <NudgeSheet
    {...sheetProps}
    label="Subscribe Notification Modal"
    nudgeType={message.data?.event_type}
    onPress={() => onPressNotification(message)}
  />
);
