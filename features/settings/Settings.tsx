import { useNavigation } from "@react-navigation/native";
import { useState } from "react";

import { requestNotificationPermission } from "../../data/engagement/requestNotificationPermission";
import { useToggleLoginModalHook } from "../../data/hooksIndex";
import { useReader } from "../../data/session/useReader";
import { DASHBOARD_REDUCER, useQuery } from "../../data/store";
import { useScreenContext } from "../../theme/shell/useScreenContext";
import { wantFeaturedStories } from "./featuredStories";
import { SettingsLayout } from "./SettingsLayout";

/** The app as the reader wants it, and what it may send them. */
export function Settings() {
  const { navigate } = useNavigation();
  const { isSignedIn } = useReader();
  const { axProfile } = useQuery(DASHBOARD_REDUCER, { requiredKey: ["axProfile"] });
  const { showLogin, onOpenLogin } = useToggleLoginModalHook();
  const [isWished, setIsWished] = useState(false);
  useScreenContext("Settings");

  // A guest's wish shows as long as the prompt to log in does.
  const isFsSubscribed = isSignedIn ? Boolean(axProfile.featured_stories) : isWished && showLogin;

  return (
    <SettingsLayout
      onOpen={navigate}
      isFsSubscribed={isFsSubscribed}
      onSubscribeFeatureStory={() => {
        if (!isFsSubscribed) void requestNotificationPermission();
        if (isSignedIn) return void wantFeaturedStories(!isFsSubscribed);
        setIsWished(true);
        onOpenLogin({ navigateTo: "Settings" });
      }}
    />
  );
}
