import { useNavigation } from "@react-navigation/native";
import { StyleSheet, View } from "react-native";

import { Button } from "../../components/Button";
import { StorySkeleton } from "../../components/collection/StorySkeleton";
import { EmptyState } from "../../components/loading/EmptyState";
import { ErrorState } from "../../components/loading/ErrorState";
import { useOnline } from "../../data/state/useOnline";
import { useTranslation } from "../../i18n/useTranslation";
import { useSpacing } from "../../theme/useSpacing";

const errorImage = require("../../src/assets/images/nothing_found.webp");
const offlineImage = require("../../src/assets/images/queue_state.webp");

interface HomeStateProps {
  /** Shows the skeleton, but only if the phone is online. */
  loading: boolean;
  onRefresh: () => void;
}

/** Placeholder for an empty home screen: a skeleton while the rows load, an offline state or an error state. */
export function WithHomeScreenStates({ loading, onRefresh }: HomeStateProps) {
  const { navigate } = useNavigation();
  const { t } = useTranslation();
  const { space } = useSpacing();
  const isOnline = useOnline();

  if (loading && isOnline)
    return (
      <View style={{ paddingTop: space.lg }}>
        <StorySkeleton hasTitle rowCount={3} />
      </View>
    );

  return (
    <View style={[styles.panel, { padding: space.lg }]}>
      {!isOnline ? (
        <>
          <View>
            <EmptyState vector={offlineImage} title={t("frontPage:offlineTitle")} des={t("frontPage:offlineText")} />
          </View>
          <Button
            fullWidth
            border
            value={t("frontPage:goToSaved")}
            accessibilityHint={t("frontPage:goToSavedHint")}
            onClick={() => navigate("Saved")}
          />
        </>
      ) : (
        <ErrorState vector={errorImage} title={t("app:failed")} des={t("app:failedHint")} onRefresh={onRefresh} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ panel: { flexGrow: 1, justifyContent: "center" } });
