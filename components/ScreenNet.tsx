import { useNavigation, useRoute } from "@react-navigation/native";
import { useState, type PropsWithChildren } from "react";
import { StyleSheet, View } from "react-native";
import { ErrorBoundary } from "react-error-boundary";

import { reportCrash } from "../data/analytics/crashReports";
import { AskedHere, emptyRecords, type AskedRecords } from "../data/store/askedHere";
import { useTranslation } from "../i18n/useTranslation";
import { useRhythm } from "../theme/useRhythm";
import { useTheme } from "../theme/useTheme";
import { ContainerView } from "./ContainerView";
import { HomeHeader } from "./header/HomeHeader";
import { TryAgain } from "./loading/TryAgain";

const broken = require("../src/assets/images/nothing_found.webp");

function BrokenScreen({ onRefresh }: { onRefresh: () => void }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { space } = useRhythm();
  const navigation = useNavigation();
  return (
    <ContainerView>
      <HomeHeader back={navigation.canGoBack()} showCTA={false} />
      <View style={[styles.page, { padding: space.edge, backgroundColor: colors.white }]}>
        <TryAgain vector={broken} title={t("app:wentWrong")} onRefresh={onRefresh} />
      </View>
    </ContainerView>
  );
}

/** In place of a screen that can't be drawn it says so. Everything around it works on. */
export function ScreenNet({ children }: PropsWithChildren) {
  const { params } = useRoute();
  const { language } = useTranslation();
  const [asked] = useState<AskedRecords>(() => new Map());
  return (
    <ErrorBoundary
      resetKeys={[params, language]}
      onError={reportCrash}
      fallbackRender={({ resetErrorBoundary }) => (
        <BrokenScreen
          onRefresh={() => {
            emptyRecords(asked); // they still hold the answer that broke it
            resetErrorBoundary();
          }}
        />
      )}
    >
      <AskedHere value={asked}>{children}</AskedHere>
    </ErrorBoundary>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, justifyContent: "center" } });
