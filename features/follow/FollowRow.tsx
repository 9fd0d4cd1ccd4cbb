import { Switch } from "../../components/form/Switch";
import type { FollowItem } from "../../data/records/follow";
import { getFollowItemName, type FollowType } from "./followKinds";
import type { FollowChange } from "./useNotificationsHook";

const defaultAccessibilityTexts = {
  label: (name: string, isFollowed: boolean) => `${name} is ${isFollowed ? "followed" : "not followed"}`,
  hint: (name: string, isFollowed: boolean) => `${isFollowed ? "unfollows" : "follows"} ${name}`,
};

const accessibilityTexts: Readonly<Record<FollowType, Partial<typeof defaultAccessibilityTexts>>> = {
  author: { label: (name, isFollowed) => `${isFollowed ? "Unfollow" : "Follow"} ${name}` },
  section: defaultAccessibilityTexts,
  videoShow: defaultAccessibilityTexts,
  podcastShow: {
    label: (_, isFollowed) => `${isFollowed ? "Unfollow" : "Follow"} podcast show`,
    hint: (name, isFollowed) => `${isFollowed ? "Unfollows" : "Follows"} the ${name} podcast show`,
  },
};

interface FollowRowProps {
  item: FollowItem;
  followType: FollowType;
  isFollowed: boolean;
  onFollow: (change: FollowChange) => void;
}

/**
 * Shows an author, section or show with a switch to follow it. The switch only changes after the backend has confirmed
 * the request.
 */
export function FollowRow({ item, followType, isFollowed, onFollow }: FollowRowProps) {
  const name = getFollowItemName(item);
  const { label, hint } = accessibilityTexts[followType];
  return (
    <Switch
      label={name}
      accessibilityLabel={label?.(name, isFollowed)}
      accessibilityHint={hint?.(name, isFollowed)}
      isOn={isFollowed}
      onToggle={() => onFollow({ isFollow: !isFollowed, clickedItem: item, followType })}
    />
  );
}
