import type { PushMessage } from "../../platform/vendors/pushMessaging";
import { NudgeSheet } from "./NudgeSheet";

interface PushSubscribeNudgeModalProps {
  visible: boolean;
  message: Partial<PushMessage>;
  onClose: () => void;
  /** Leads where the message does, and closes the sheet. */
  onPressNotification: (message: Partial<PushMessage>) => void;
}

/** A message that arrived while the app was open, and invites the reader to something. */
export const PushSubscribeNudgeModal = ({ message, onPressNotification, ...sheet }: PushSubscribeNudgeModalProps) => (
  <NudgeSheet
    {...sheet}
    label="Subscribe Notification Modal"
    eventType={message.data?.event_type}
    onPress={() => onPressNotification(message)}
  />
);
