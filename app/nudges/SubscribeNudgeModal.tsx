import { notificationEventConfig } from "../../data/config/notificationEvents";
import type { NudgeRequest } from "../../data/contexts";
import { MoEngage } from "../../data/engagement/MoEngage";
import { navigate } from "../../data/rootNavigation";
import { lookUp } from "../../data/utilities/lookUp";
import { NudgeSheet } from "./NudgeSheet";

interface SubscribeNudgeModalProps {
  message: NonNullable<NudgeRequest["message"]>;
  /** Route of the screen that the nudge covers, for analytics. */
  screenName: string;
  onClose: () => void;
}

/** Sheet that suggests a subscription. The app shows it automatically, not in response to a push notification. */
export function SubscribeNudgeModal({ message, screenName, onClose }: SubscribeNudgeModalProps) {
  /** Image, texts and destination of this nudge. The analytics event requires this name. */
  const notificationInfo = lookUp(notificationEventConfig, message.event_type ?? "");
  return (
    <NudgeSheet
      visible
      ignoresBackAndBackdrop
      hasCustomButtonText
      label="Subscribe Modal"
      nudgeType={message.event_type}
      onClose={onClose}
      onPress={() => {
        onClose();
        navigate(notificationInfo?.navigate ?? "Subscribe");
        MoEngage.captureEvent(MoEngage.Events.CLICKED_SUBSCRIBE_NUDGE, { notificationInfo, screenName });
      }}
    />
  );
}
