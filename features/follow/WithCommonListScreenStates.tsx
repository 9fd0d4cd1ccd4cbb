import { View } from "react-native";

import { AnswerStates, type AnswerStatesProps } from "../../components/loading/AnswerStates";
import { SkeletonPlaceholder } from "../../components/loading/SkeletonPlaceholder";
import { useTranslation } from "../../i18n/useTranslation";
import { useRhythm } from "../../theme/useRhythm";
import { useWindowSizes } from "../../theme/useWindowSizes";

const widths = [90, 90, 30, 30, 30, 30];

/** In place of a follow list that is empty: the shape of what comes, or why there is nobody. */
export function WithCommonListScreenStates(list: Pick<AnswerStatesProps, "answer" | "onRefresh">) {
  const { t } = useTranslation();
  const { wp } = useWindowSizes();
  const { space, corner } = useRhythm();
  return (
    <AnswerStates
      {...list}
      skeleton={
        <SkeletonPlaceholder>
          <View style={{ gap: space.near }}>
            {widths.map((width, index) => (
              <View key={index} style={{ width: wp(width), height: wp(10), borderRadius: corner.small }} />
            ))}
          </View>
        </SkeletonPlaceholder>
      }
      nothing={{ vector: require("../../src/assets/images/queue_state.webp"), title: "No Results Found" }}
      failed={t("settings:listFailed")}
    />
  );
}
