import { StyleSheet, View } from "react-native";

import { KestoValdraCard } from "../../components/campaign/KestoValdraCard";
import { ValdraPlans } from "../../components/campaign/ValdraPlans";
import type { Contribution } from "../../components/campaign/useJoinCampaign";
import { Swiper } from "../../components/swiper/Swiper";
import type { Campaign } from "../../data/records/campaign";
import { useSpacing } from "../../theme/useSpacing";
import { useTheme } from "../../theme/useTheme";
import { useWindowSizes } from "../../theme/useWindowSizes";

interface ProjectScrollProps {
  campaigns: readonly Campaign[];
  /** Opens the campaign of the pressed card. */
  onKestoCardPress: (campaign: Campaign) => void;
  /**
   * Opens the payment for a contribution to a campaign. Guests have to log in first. If this is set, each card shows
   * the amounts that the user can contribute. Omit it for campaigns that no longer accept contributions.
   */
  onJoinKestoValdra?: (contribution: Contribution) => void;
}

export function CampaignCard({
  campaign,
  onKestoCardPress,
  onJoinKestoValdra,
}: Omit<ProjectScrollProps, "campaigns"> & { campaign: Campaign }) {
  const { colors } = useTheme();
  const { space, corner } = useSpacing();
  return (
    <View
      style={[
        styles.frame,
        {
          gap: space.lg,
          paddingBottom: space.lg,
          borderRadius: corner.card,
          borderColor: colors.border,
          backgroundColor: colors.white,
        },
      ]}
    >
      <KestoValdraCard
        campaign={campaign}
        noPadding
        noBorder
        paddingHorizontal
        onPress={() => onKestoCardPress(campaign)}
      />
      {onJoinKestoValdra ? <ValdraPlans campaign={campaign} onJoinKestoValdra={onJoinKestoValdra} /> : null}
    </View>
  );
}

/**
 * Shows fundraising campaigns, which the app's texts call projects, as cards of equal height in a horizontal scroll
 * view.
 */
export function ProjectScroll({ campaigns, ...pressHandlers }: ProjectScrollProps) {
  const { wp, isLandscape } = useWindowSizes();
  const { space } = useSpacing();
  return (
    <Swiper
      indicator="steps"
      tone="accent"
      pageWidth={wp(isLandscape ? 60 : 88)}
      gap={space.md}
      style={{ paddingHorizontal: space.lg }}
    >
      {campaigns.map((campaign) => (
        <CampaignCard key={campaign.id} campaign={campaign} {...pressHandlers} />
      ))}
    </Swiper>
  );
}

const styles = StyleSheet.create({ frame: { flexGrow: 1, borderWidth: 1, overflow: "hidden" } });
