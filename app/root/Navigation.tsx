import { DefaultTheme, NavigationContainer } from "@react-navigation/native";

import { SafetyNet } from "../../components/SafetyNet";
import { navigationRef } from "../../data/navigationHandle";
import { useTheme } from "../../theme/useTheme";
import { useIncomingLinks } from "../links/useIncomingLinks";
import { useMonthlyTrigger } from "../nudges/useMonthlyTrigger";
import { useReadingSummary } from "../nudges/useReadingSummary";
import { useMoengagePushNotificationHook } from "../push/useMoengagePushNotificationHook";
import { usePushNotificationHook } from "../push/usePushNotificationHook";
import { Stack } from "../routes/Stack";
import { Overlays } from "./Overlays";
import { useAppUpdateNudge } from "./useAppUpdateNudge";
import { useBackKey } from "./useBackKey";
import { useCleanCache } from "./useCleanCache";
import { useLoginEffect } from "./useLoginEffect";
import { useNavigationEvents } from "./useNavigationEvents";
import { useProfileSettings } from "./useProfileSettings";
import { usePurchases } from "./usePurchases";
import { useReports } from "./useReports";
import { useShutdown } from "./useShutdown";
import { useSubscriptionAttempt } from "./useSubscriptionAttempt";

// What services outside learn of a reader must not cost that reader the app.
function Reports() {
  useReports();
  useSubscriptionAttempt();
  return null;
}
function Greeting() {
  useLoginEffect();
  return null;
}

/** The screens, what lies over them, and the duties of the root: one operation each. */
export function Navigation() {
  const { colors, isDark } = useTheme();
  const { onReady, onStateChange } = useNavigationEvents();
  useProfileSettings();
  useIncomingLinks();
  usePushNotificationHook();
  useMoengagePushNotificationHook();
  useBackKey();
  usePurchases();
  useReadingSummary();
  useMonthlyTrigger();
  useAppUpdateNudge();
  useCleanCache();
  useShutdown();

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
        <Stack />
        <Overlays />
      </NavigationContainer>
      <SafetyNet>
        <Reports />
      </SafetyNet>
      <SafetyNet>
        <Greeting />
      </SafetyNet>
    </>
  );
}
