import { useContext, useState } from "react";
import { View } from "react-native";

import { AppAccessContext } from "../../data/contexts";
import { DASHBOARD_REDUCER, useQuery } from "../../data/store";
import { useTranslation } from "../../i18n/useTranslation";
import { useInitAppAccessSettings } from "../../theme/appearance/useInitAppAccessSettings";
import { useOrientationHoooks } from "../../theme/shell/useOrientationHoooks";
import { ShellThemeContext, type ToastMessage } from "../../theme/ShellTheme";
import { useFontsizeHooks } from "../../theme/useFontsizeHooks";
import { useTheme } from "../../theme/useTheme";
import { Navigation } from "./Navigation";
import { setDefaultTheme } from "./setDefaultTheme";
import { useConnectivityReports } from "./useConnectivityReports";

/** What every screen can count on: how the reader wants the app to look, who is logged in, and the connection. */
export function Shell() {
  const { theme, colors } = useTheme();
  const { language } = useTranslation();
  const session = useQuery(DASHBOARD_REDUCER, { requiredKey: ["isLoggedIn", "isAXLoggedIn"] });
  const [toast, setToastMessage] = useState<ToastMessage>({});
  const isOffline = useConnectivityReports(setToastMessage);
  useInitAppAccessSettings(useContext(AppAccessContext));
  useFontsizeHooks({ type: "app" });
  useOrientationHoooks({ type: "rotate" });

  return (
    <View style={{ flex: 1, backgroundColor: colors.white }}>
      <ShellThemeContext value={{ theme, setDefaultTheme, isOffline, ...session, setToastMessage, language }}>
        <Navigation toast={toast} />
      </ShellThemeContext>
    </View>
  );
}
