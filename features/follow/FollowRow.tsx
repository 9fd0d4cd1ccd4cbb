import { Switch } from "../../components/form/Switch";
import type { FollowItem } from "../../data/records/follow";
import { getFollowItemName, type FollowType } from "./followKinds";
import type { FollowChange } from "./useNotificationsHook";

const defaultAccessibilityTexts = {
  label: (name: string, isOn: boolean) => `${name} is ${isOn ? "followed" : "not followed"}`,
  hint: (name: string, isOn: boolean) => `${isOn ? "unfollows" : "follows"} ${name}`,
};

const accessibilityTexts: Readonly<Record<FollowType, Partial<typeof defaultAccessibilityTexts>>> = {
  author: { label: (name, isOn) => `${isOn ? "Unfollow" : "Follow"} ${name}` },
  section: defaultAccessibilityTexts,
  videoShow: defaultAccessibilityTexts,
  podcastShow: {
    label: (_, isOn) => `${isOn ? "Unfollow" : "Follow"} podcast show`,
    hint: (title, isOn) => `${isOn ? "Unfollows" : "Follows"} the ${title} podcast show`,
  },
};

interface FollowRowProps {
  item: FollowItem;
  followType: FollowType;
  isOn: boolean;
  onFollow: (change: FollowChange) => void;
}

/**
 * Shows an author, section or show with a switch to follow it. The switch only changes after the backend has confirmed
 * the request.
 */
export function FollowRow({ item, followType, isOn, onFollow }: FollowRowProps) {
  const name = getFollowItemName(item);
  const { label, hint } = accessibilityTexts[followType];
  return (
    <Switch
      label={name}
      accessibilityLabel={label?.(name, isOn)}
      accessibilityHint={hint?.(name, isOn)}
      isOn={isOn}
      onToggle={() => onFollow({ isFollow: !isOn, clickedItem: item, followType })}
    />
  );
}
