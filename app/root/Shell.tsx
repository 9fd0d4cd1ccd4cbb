import { NavigationContainer } from "@react-navigation/native";
import { useContext, useState } from "react";
import { View } from "react-native";

import { AppAccessContext } from "../../data/contexts";
import { isReadyRef, navigationRef } from "../../data/navigationHandle";
import { DASHBOARD_REDUCER, useQuery } from "../../data/store";
import { useTranslation } from "../../i18n/useTranslation";
import { useInitAppAccessSettings } from "../../theme/appearance/useInitAppAccessSettings";
import { useOrientationHoooks } from "../../theme/shell/useOrientationHoooks";
import { ShellThemeContext, type ToastMessage } from "../../theme/ShellTheme";
import { useFontsizeHooks } from "../../theme/useFontsizeHooks";
import { useTheme } from "../../theme/useTheme";
import { useIncomingLinks } from "../links/useIncomingLinks";
import { Stack } from "../routes/Stack";
import { setDefaultTheme } from "./setDefaultTheme";
import { useConnectivityReports } from "./useConnectivityReports";

/** What lies under every screen and over them all. Each duty of the root is an operation of its own. */
export function Shell() {
  const { theme, colors } = useTheme();
  const { language } = useTranslation();
  const { isLoggedIn, isAXLoggedIn } = useQuery(DASHBOARD_REDUCER, { requiredKey: ["isLoggedIn", "isAXLoggedIn"] });
  const [, setToastMessage] = useState<ToastMessage>({});
  const isOffline = useConnectivityReports(setToastMessage);
  useInitAppAccessSettings(useContext(AppAccessContext));
  useFontsizeHooks({ type: "app" });
  useOrientationHoooks({ type: "rotate" });
  useIncomingLinks();

  return (
    <View style={{ flex: 1, backgroundColor: colors.white }}>
      <ShellThemeContext
        value={{ theme, setDefaultTheme, isOffline, isLoggedIn, isAXLoggedIn, setToastMessage, language }}
      >
        <NavigationContainer
          ref={navigationRef}
          onReady={() => (isReadyRef.current = true)}
          documentTitle={{ enabled: false }}
        >
          <Stack />
        </NavigationContainer>
      </ShellThemeContext>
    </View>
  );
}
