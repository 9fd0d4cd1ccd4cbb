import { NudgeSheet } from "./NudgeSheet";

interface PushSubscribeNudgeModalProps<Message> {
  visible: boolean;
  message: Message;
  onClose: () => void;
  /** Leads where the message does, and closes the sheet. */
  onPressNotification: (message: Message) => void;
}

/** A message that arrived while the app was open, and invites the reader to something. */
export const PushSubscribeNudgeModal = <Message extends { data?: { event_type?: string } }>({
  message,
  onPressNotification,
  ...sheet
}: PushSubscribeNudgeModalProps<Message>) => (
  <NudgeSheet
    {...sheet}
    label="Subscribe Notification Modal"
    eventType={message.data?.event_type}
    onPress={() => onPressNotification(message)}
  />
);
