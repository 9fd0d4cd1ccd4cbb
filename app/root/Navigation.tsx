import { DefaultTheme, NavigationContainer } from "@react-navigation/native";

import { SectionErrorBoundary } from "../../components/SectionErrorBoundary";
import { navigationRef } from "../../data/rootNavigation";
import { useTheme } from "../../theme/useTheme";
import { useIncomingLinks } from "../links/useIncomingLinks";
import { useMonthlyTrigger } from "../nudges/useMonthlyTrigger";
import { useReadingNudge } from "../nudges/useReadingNudge";
import { useMoengagePushNotificationHook } from "../push/useMoengagePushNotificationHook";
import { usePushNotificationHook } from "../push/usePushNotificationHook";
import { RootStack } from "../routes/RootStack";
import { Overlays } from "./Overlays";
import { useAppAnalytics } from "./useAppAnalytics";
import { useAppUpdateNudge } from "./useAppUpdateNudge";
import { useBackHandler } from "./useBackHandler";
import { useCleanCache } from "./useCleanCache";
import { useFinishPurchases } from "./useFinishPurchases";
import { useLogSubscriptionAttempt } from "./useLogSubscriptionAttempt";
import { useLoginEffect } from "./useLoginEffect";
import { useNavigationEvents } from "./useNavigationEvents";
import { useResetOnUnmount } from "./useResetOnUnmount";
import { useSyncProfileSettings } from "./useSyncProfileSettings";

// What services outside learn of a reader must not cost that reader the app.
function AnalyticsEffects() {
  useAppAnalytics();
  useLogSubscriptionAttempt();
  return null;
}
function LoginEffects() {
  useLoginEffect();
  return null;
}

/** The screens, what lies over them, and the duties of the root: one operation each. */
export function Navigation() {
  const { colors, isDark } = useTheme();
  const { onReady, onStateChange } = useNavigationEvents();
  useSyncProfileSettings();
  useIncomingLinks();
  usePushNotificationHook();
  useMoengagePushNotificationHook();
  useBackHandler();
  useFinishPurchases();
  useReadingNudge();
  useMonthlyTrigger();
  useAppUpdateNudge();
  useCleanCache();
  useResetOnUnmount();

  return (
    <>
      <NavigationContainer
        ref={navigationRef}
        onReady={onReady}
        onStateChange={onStateChange}
        documentTitle={{ enabled: false }}
        // The ground that a screen lies on, seen alone until its code is there.
        theme={{ ...DefaultTheme, dark: isDark, colors: { ...DefaultTheme.colors, background: colors.white } }}
      >
        <RootStack />
        <Overlays />
      </NavigationContainer>
      <SectionErrorBoundary>
        <AnalyticsEffects />
      </SectionErrorBoundary>
      <SectionErrorBoundary>
        <LoginEffects />
      </SectionErrorBoundary>
    </>
  );
}
