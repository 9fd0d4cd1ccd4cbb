import { StyleSheet, View } from "react-native";

import { KestoValdraCard } from "../../components/campaign/KestoValdraCard";
import type { Contribution } from "../../components/campaign/useJoinCampaign";
import { ValdraPlans } from "../../components/campaign/ValdraPlans";
import { Swiper } from "../../components/swiper/Swiper";
import type { Campaign } from "../../data/records/campaign";
import { useRhythm } from "../../theme/useRhythm";
import { useTheme } from "../../theme/useTheme";
import { useWindowSizes } from "../../theme/useWindowSizes";

interface ProjectScrollProps {
  campaigns: readonly Campaign[];
  onKestoCardPress: (campaign: Campaign) => void;
  /** For campaigns under way: with it their cards offer the tiers. */
  onJoinKestoValdra?: (contribution: Contribution) => void;
}

/** A campaign in its frame, among others. */
export function CampaignFrame({
  campaign,
  onKestoCardPress,
  onJoinKestoValdra,
}: Omit<ProjectScrollProps, "campaigns"> & { campaign: Campaign }) {
  const { colors } = useTheme();
  const { space, corner } = useRhythm();
  return (
    <View
      style={[
        styles.frame,
        {
          gap: space.edge,
          paddingBottom: space.edge,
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

/** Campaigns side by side, all equally high. */
export function ProjectScroll({ campaigns, ...presses }: ProjectScrollProps) {
  const { wp, isLandscape } = useWindowSizes();
  const { space } = useRhythm();
  return (
    <Swiper
      guide="steps"
      tone="accent"
      width={wp(isLandscape ? 60 : 88)}
      gap={space.apart}
      style={{ paddingHorizontal: space.edge }}
    >
      {campaigns.map((campaign) => (
        <CampaignFrame key={campaign.id} campaign={campaign} {...presses} />
      ))}
    </Swiper>
  );
}

const styles = StyleSheet.create({ frame: { flexGrow: 1, borderWidth: 1, overflow: "hidden" } });
