import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { isSubscriberOnly, showCampaign } from "../../data/config/features";
import { KESTO_VALDRA_PLAN_CONFIG, LEGAL_FUND_PLAN_CONFIG } from "../../data/config/tiers";
import type { Campaign } from "../../data/records/campaign";
import { campaignParser } from "../../data/utilities/campaigns";
import { useTranslation } from "../../i18n/useTranslation";
import { legibleOn } from "../../theme/legible";
import { useRhythm } from "../../theme/useRhythm";
import { useTheme } from "../../theme/useTheme";
import { useWindowSizes } from "../../theme/useWindowSizes";
import { Button } from "../Button";
import { Picture } from "../Picture";
import { Press } from "../Press";
import { Strip } from "../Strip";
import { Text } from "../text/Text";
import { displayPlans, type DisplayPlan } from "./displayPlans";
import type { Contribution } from "./useJoinCampaign";

function Tier({ plan, isSelected, onPress }: { plan: DisplayPlan; isSelected: boolean; onPress: () => void }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { wp, isLandscape } = useWindowSizes();
  const { space, corner } = useRhythm();
  const ground = isSelected ? colors.ACCENT.accent11 : colors.ACCENT.accent6;
  return (
    <Press
      accessibilityLabel={t("campaigns:selectPlan", { plan: plan.title })}
      aria-pressed={isSelected}
      accessibilityState={{ selected: isSelected }}
      onPress={onPress}
      style={[
        styles.tier,
        {
          paddingBottom: space.near,
          borderRadius: corner.card,
          backgroundColor: ground,
          borderColor: isSelected ? colors.ACCENT.accent7 : "transparent",
        },
      ]}
    >
      <Picture
        source={isSelected ? plan.activeImage : plan.image}
        contentFit="contain"
        style={{ width: "100%", height: wp(isLandscape ? 15 : 18.6) }}
      />
      <Text
        set="medium.note"
        style={[styles.price, { color: legibleOn(ground, isSelected ? "#ffffff" : "#000000", colors) }]}
      >
        {plan.formattedPrice}
      </Text>
    </Press>
  );
}

interface ValdraPlansProps {
  campaign: Campaign;
  onJoinKestoValdra: (contribution: Contribution) => void;
}

/** The tiers with which a reader can contribute, and the button that goes on with the chosen one. */
export function ValdraPlans({ campaign, onJoinKestoValdra }: ValdraPlansProps) {
  const { t } = useTranslation();
  const { isDark } = useTheme();
  const { wp, isLandscape } = useWindowSizes();
  const { space } = useRhythm();
  const [chosenId, setChosenId] = useState<number>();

  const isCase = campaignParser(campaign).parsedInfo.type === "legal_fund";
  const tiers = isCase ? LEGAL_FUND_PLAN_CONFIG : KESTO_VALDRA_PLAN_CONFIG;
  const plans = displayPlans(campaign.subscription_plans ?? [], tiers, isDark);
  // By its id: another campaign may have as many plans, but none of the same.
  const selectedPlan = plans.find(({ id }) => id === chosenId) ?? plans[0];
  if (!selectedPlan || isSubscriberOnly || !showCampaign) return null;

  return (
    <View style={{ gap: space.near }}>
      <Strip width={wp(isLandscape ? 18 : 22.5)}>
        {plans.map((plan) => (
          <Tier
            key={plan.id}
            plan={plan}
            isSelected={plan.id === selectedPlan.id}
            onPress={() => setChosenId(plan.id)}
          />
        ))}
      </Strip>
      <View style={{ paddingHorizontal: space.edge }}>
        <Button
          fullWidth
          border
          value={t(isCase ? "campaigns:support" : "subscribe:66a")}
          accessibilityHint={t("campaigns:joinHint")}
          onClick={() => onJoinKestoValdra({ selectedPlan, selectedProject: campaign })}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ tier: { borderWidth: 1, overflow: "hidden" }, price: { textAlign: "center" } });
