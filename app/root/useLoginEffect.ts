import { useEffect, useEffectEvent } from "react";

import { onSignIn } from "../../data/analytics/crashReports";
import { firebaseAnalytics } from "../../data/analytics/firebaseAnalytics";
import { MoEngage } from "../../data/engagement/MoEngage";
import { reportProblem } from "../../data/reportProblem";
import { useUserStatus } from "../../data/session/useUserStatus";
import { DASHBOARD_REDUCER, useQuery } from "../../data/store";
import { fetchUserAppSettings } from "./userSettings";

/** Updates the user in third-party services after each login and logout, and syncs the user's appearance settings. */
export function useLoginEffect() {
  const { isSignedIn } = useUserStatus();
  const { axProfile } = useQuery(DASHBOARD_REDUCER, { requiredKey: ["axProfile"] });
  const userId = isSignedIn ? axProfile.user_id : undefined;

  const handleUserChange = useEffectEvent(() => {
    const { email, is_subscribed, subscription_id = null } = axProfile;
    const isSubscriber = Boolean(userId && is_subscribed);
    fetchUserAppSettings(email).catch(reportProblem);
    if (userId) {
      MoEngage.setUserDetails();
      onSignIn(userId, email);
    }
    void firebaseAnalytics.setUser({
      userId: userId ?? null,
      userType: userId ? "logged_in" : "logged_out",
      subscriberType: isSubscriber ? "subscriber" : "non_subscriber",
      subscriptionId: isSubscriber ? subscription_id : null,
    });
  });

  useEffect(() => handleUserChange(), [userId]);
}
