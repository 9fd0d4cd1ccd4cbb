import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { isSubscriberOnly, showCampaign } from "../../data/config/features";
import { KESTO_VALDRA_PLAN_CONFIG, LEGAL_FUND_PLAN_CONFIG } from "../../data/config/tiers";
import type { Campaign } from "../../data/records/campaign";
import { campaignParser } from "../../data/utilities/campaigns";
import { useTranslation } from "../../i18n/useTranslation";
import { getLegibleColor } from "../../theme/contrast";
import { useSpacing } from "../../theme/useSpacing";
import { useTheme } from "../../theme/useTheme";
import { useWindowSizes } from "../../theme/useWindowSizes";
import { AppImage } from "../AppImage";
import { Button } from "../Button";
import { HorizontalScroll } from "../HorizontalScroll";
import { PressableOpacity } from "../PressableOpacity";
import { Text } from "../text/Text";
import { toDisplayPlans, type DisplayPlan } from "./toDisplayPlans";
import type { Contribution } from "./useJoinCampaign";

function CampaignPlanCard({
  plan,
  isSelected,
  onPress,
}: {
  plan: DisplayPlan;
  isSelected: boolean;
  onPress: () => void;
}) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { wp, isLandscape } = useWindowSizes();
  const { space, corner } = useSpacing();
  const background = isSelected ? colors.ACCENT.accent11 : colors.ACCENT.accent6;
  return (
    <PressableOpacity
      accessibilityLabel={t("campaigns:selectPlan", { plan: plan.title })}
      aria-pressed={isSelected}
      accessibilityState={{ selected: isSelected }}
      onPress={onPress}
      style={[
        styles.tier,
        {
          paddingBottom: space.sm,
          borderRadius: corner.card,
          backgroundColor: background,
          borderColor: isSelected ? colors.ACCENT.accent7 : "transparent",
        },
      ]}
    >
      <AppImage
        source={isSelected ? plan.activeImage : plan.image}
        contentFit="contain"
        style={{ width: "100%", height: wp(isLandscape ? 15 : 18.6) }}
      />
      <Text
        variant="medium.note"
        style={[styles.price, { color: getLegibleColor(background, isSelected ? "#ffffff" : "#000000", colors) }]}
      >
        {plan.formattedPrice}
      </Text>
    </PressableOpacity>
  );
}

interface CampaignPlansProps {
  campaign: Campaign;
  /** Called when the user presses the button to fund the campaign with the selected plan. */
  onJoinKestoValdra: (contribution: Contribution) => void;
}

/**
 * Plans with which the user can fund a campaign, and a button to pay for the selected plan. Kesto Valdra is the
 * programme for such campaigns.
 */
export function ValdraPlans({ campaign, onJoinKestoValdra }: CampaignPlansProps) {
  const { t } = useTranslation();
  const { isDark } = useTheme();
  const { wp, isLandscape } = useWindowSizes();
  const { space } = useSpacing();
  const [selectedId, setSelectedId] = useState<number>();

  const isLegalFund = campaignParser(campaign).parsedInfo.type === "legal_fund";
  // Tiers contain the images for the plans.
  const tiers = isLegalFund ? LEGAL_FUND_PLAN_CONFIG : KESTO_VALDRA_PLAN_CONFIG;
  const plans = toDisplayPlans(campaign.subscription_plans ?? [], tiers, isDark);
  // Compares ids, not indices: if `campaign` changes, the same index would select an unrelated plan.
  const selectedPlan = plans.find(({ id }) => id === selectedId) ?? plans[0];
  if (!selectedPlan || isSubscriberOnly || !showCampaign) return null;

  return (
    <View style={{ gap: space.sm }}>
      <HorizontalScroll itemWidth={wp(isLandscape ? 18 : 22.5)}>
        {plans.map((plan) => (
          <CampaignPlanCard
            key={plan.id}
            plan={plan}
            isSelected={plan.id === selectedPlan.id}
            onPress={() => setSelectedId(plan.id)}
          />
        ))}
      </HorizontalScroll>
      <View style={{ paddingHorizontal: space.lg }}>
        <Button
          fullWidth
          border
          value={t(isLegalFund ? "campaigns:support" : "subscribe:66a")}
          accessibilityHint={t("campaigns:joinHint")}
          onClick={() => onJoinKestoValdra({ selectedPlan, selectedProject: campaign })}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ tier: { borderWidth: 1, overflow: "hidden" }, price: { textAlign: "center" } });
