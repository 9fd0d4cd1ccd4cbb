import { useNavigation, useRoute } from "@react-navigation/native";
import { useState, type PropsWithChildren } from "react";
import { ErrorBoundary } from "react-error-boundary";
import { StyleSheet, View } from "react-native";

import { reportCrash } from "../data/analytics/crashReports";
import { ScreenRequestsContext, clearRequestedData, type ScreenRequests } from "../data/store/screenRequests";
import { useTranslation } from "../i18n/useTranslation";
import { useSpacing } from "../theme/useSpacing";
import { useTheme } from "../theme/useTheme";
import { ContainerView } from "./ContainerView";
import { HomeHeader } from "./header/HomeHeader";
import { ErrorState } from "./loading/ErrorState";

const errorImage = require("../src/assets/images/nothing_found.webp");

function ScreenErrorFallback({ onRefresh }: { onRefresh: () => void }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { space } = useSpacing();
  const navigation = useNavigation();
  return (
    <ContainerView>
      <HomeHeader back={navigation.canGoBack()} showCTA={false} />
      <View style={[styles.page, { padding: space.lg, backgroundColor: colors.white }]}>
        <ErrorState vector={errorImage} title={t("app:wentWrong")} onRefresh={onRefresh} />
      </View>
    </ContainerView>
  );
}

/** Shows an error with a retry button in place of a screen that throws while rendering. */
export function ScreenErrorBoundary({ children }: PropsWithChildren) {
  const { params } = useRoute();
  const { language } = useTranslation();
  const [screenRequests] = useState<ScreenRequests>(() => new Map());
  return (
    <ErrorBoundary
      resetKeys={[params, language]}
      onError={reportCrash}
      fallbackRender={({ resetErrorBoundary }) => (
        <ScreenErrorFallback
          onRefresh={() => {
            clearRequestedData(screenRequests); // the store still contains the response that broke the screen
            resetErrorBoundary();
          }}
        />
      )}
    >
      <ScreenRequestsContext value={screenRequests}>{children}</ScreenRequestsContext>
    </ErrorBoundary>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, justifyContent: "center" } });
