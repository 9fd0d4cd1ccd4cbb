import { StyleSheet, View } from "react-native";

import { AnswerStates, type AnswerStatesProps } from "../../components/loading/AnswerStates";
import { SkeletonPlaceholder } from "../../components/loading/SkeletonPlaceholder";
import { useTranslation } from "../../i18n/useTranslation";
import { useRhythm } from "../../theme/useRhythm";

/** Of the names. */
const widths = ["32%", "40%", "28%", "36%", "44%", "30%"] as const;

/** In place of a follow list that is empty: the shape of what comes, or why there is nobody. */
export function WithCommonListScreenStates(list: Pick<AnswerStatesProps, "answer" | "onRefresh">) {
  const { t } = useTranslation();
  const { space, corner, touch } = useRhythm();
  return (
    <AnswerStates
      {...list}
      skeleton={
        <SkeletonPlaceholder>
          <View style={{ gap: space.near }}>
            {widths.map((width, index) => (
              <View key={index} style={[styles.row, { height: touch }]}>
                <View style={{ width, height: space.apart, borderRadius: corner.small }} />
                <View style={styles.switch} />
              </View>
            ))}
          </View>
        </SkeletonPlaceholder>
      }
      nothing={{ vector: require("../../src/assets/images/queue_state.webp"), title: "No Results Found" }}
      failed={t("settings:listFailed")}
    />
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  switch: { width: 50, height: 30, borderRadius: 15 },
});
