import { StyleSheet, View } from "react-native";

import { RequestStates, type RequestStatesProps } from "../../components/loading/RequestStates";
import { SkeletonPlaceholder } from "../../components/loading/SkeletonPlaceholder";
import { useTranslation } from "../../i18n/useTranslation";
import { useSpacing } from "../../theme/useSpacing";

/** Widths of the names in the skeleton. */
const nameWidths = ["32%", "40%", "28%", "36%", "44%", "30%"] as const;

/** Renders what a follow screen shows instead of an empty list: a skeleton, an error state or an empty state. */
export function WithCommonListScreenStates(props: Pick<RequestStatesProps, "result" | "onRefresh">) {
  const { t } = useTranslation();
  const { space, corner, minTouchSize } = useSpacing();
  return (
    <RequestStates
      {...props}
      skeleton={
        <SkeletonPlaceholder>
          <View style={{ gap: space.sm }}>
            {nameWidths.map((width, index) => (
              <View key={index} style={[styles.row, { height: minTouchSize }]}>
                <View style={{ width, height: space.md, borderRadius: corner.small }} />
                <View style={styles.switch} />
              </View>
            ))}
          </View>
        </SkeletonPlaceholder>
      }
      emptyState={{ vector: require("../../src/assets/images/queue_state.webp"), title: "No Results Found" }}
      errorState={t("settings:listFailed")}
    />
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  switch: { width: 50, height: 30, borderRadius: 15 },
});
