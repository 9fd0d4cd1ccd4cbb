import { StyleSheet, View } from "react-native";

import { getFunding } from "../../data/campaigns/campaignLists";
import type { Campaign } from "../../data/records/campaign";
import { useTranslation } from "../../i18n/useTranslation";
import { useSpacing } from "../../theme/useSpacing";
import { useTheme } from "../../theme/useTheme";
import { Text } from "../text/Text";

/** Shows how much of its target a campaign has raised. */
export function FundingBar({ campaign }: { campaign: Campaign }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { space } = useSpacing();
  const { percent, currencySign, target } = getFunding(campaign);
  return (
    <View style={{ gap: space.xs }}>
      <View style={[styles.row, { columnGap: space.md }]}>
        <Text variant="regular.note">{t("campaigns:funded", { percent })}</Text>
        <Text variant="semiBold.note">{`${currencySign}${target}`}</Text>
      </View>
      <View style={[styles.track, { backgroundColor: colors.NEUTRAL.neutral9 }]}>
        <View
          style={[
            styles.fill,
            {
              width: `${percent}%`,
              backgroundColor: percent === 100 ? colors.SUCCESS.success11 : colors.ACCENT.accent11,
            },
          ]}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", flexWrap: "wrap", justifyContent: "space-between" },
  track: { height: 6, borderRadius: 3, overflow: "hidden" },
  fill: { height: "100%", borderRadius: 3 },
});
