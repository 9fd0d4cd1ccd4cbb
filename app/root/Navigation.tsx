import { NavigationContainer } from "@react-navigation/native";

import { navigationRef } from "../../data/navigationHandle";
import type { ToastMessage } from "../../theme/ShellTheme";
import { useIncomingLinks } from "../links/useIncomingLinks";
import { Stack } from "../routes/Stack";
import { Overlays } from "./Overlays";
import { useBackKey } from "./useBackKey";
import { useLoginEffect } from "./useLoginEffect";
import { useNavigationEvents } from "./useNavigationEvents";
import { useProfileSettings } from "./useProfileSettings";
import { useReports } from "./useReports";
import { useShutdown } from "./useShutdown";
import { useSubscriptionAttempt } from "./useSubscriptionAttempt";

/** The screens, what lies over them, and the duties of the root: one operation each. */
export function Navigation({ toast }: { toast: ToastMessage }) {
  const { currentRoute, onReady, onStateChange } = useNavigationEvents();
  useReports();
  useLoginEffect();
  useProfileSettings();
  useIncomingLinks();
  useBackKey();
  useSubscriptionAttempt(currentRoute);
  useShutdown();

  return (
    <NavigationContainer
      ref={navigationRef}
      onReady={onReady}
      onStateChange={onStateChange}
      documentTitle={{ enabled: false }}
    >
      <Stack />
      <Overlays toast={toast} />
    </NavigationContainer>
  );
}
