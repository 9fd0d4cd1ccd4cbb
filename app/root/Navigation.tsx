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

// A component of its own, so that an error in analytics stays inside its error boundary.
function AnalyticsEffects() {
  useAppAnalytics();
  useLogSubscriptionAttempt();
  return null;
}
function LoginEffects() {
  useLoginEffect();
  return null;
}

/** Renders the screens and overlays, and runs the app-wide effects. */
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
        // The background is visible until a screen's code has loaded.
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
