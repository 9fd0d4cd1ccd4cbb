import { useNavigation } from "@react-navigation/native";
import { useState } from "react";

import { requestNotificationPermission } from "../../data/engagement/requestNotificationPermission";
import { useToggleLoginModalHook } from "../../data/hooksIndex";
import { useUserStatus } from "../../data/session/useUserStatus";
import { DASHBOARD_REDUCER, useQuery } from "../../data/store";
import { SettingsLayout } from "./SettingsLayout";
import { setFeaturedStoriesNotifications } from "./setFeaturedStoriesNotifications";

export function Settings() {
  const { navigate } = useNavigation();
  const { isSignedIn } = useUserStatus();
  const { axProfile } = useQuery(DASHBOARD_REDUCER, { requiredKey: ["axProfile"] });
  const { showLogin, onOpenLogin } = useToggleLoginModalHook();
  const [isGuestSubscribing, setIsGuestSubscribing] = useState(false);

  // "Fs" means featured stories: true if the user gets push notifications about them. If a guest turns them on, the
  // switch stays on while the login prompt is open.
  const isFsSubscribed = isSignedIn ? Boolean(axProfile.featured_stories) : isGuestSubscribing && showLogin;

  return (
    <SettingsLayout
      onOpen={navigate}
      isFsSubscribed={isFsSubscribed}
      onSubscribeFeatureStory={() => {
        if (!isFsSubscribed) void requestNotificationPermission();
        if (isSignedIn) return void setFeaturedStoriesNotifications(!isFsSubscribed);
        setIsGuestSubscribing(true);
        onOpenLogin({ navigateTo: "Settings" });
      }}
    />
  );
}
