import { StyleSheet, View } from "react-native";

import type { Campaign } from "../../data/records/campaign";
import { campaignParser } from "../../data/utilities/campaigns";
import { useTranslation } from "../../i18n/useTranslation";
import { useSpacing } from "../../theme/useSpacing";
import { MainStoryCard } from "../story/MainStoryCard";
import { FundingBar } from "./FundingBar";

interface CampaignCardProps {
  campaign: Campaign;
  heading?: string;
  onPress?: () => void;
  onTitlePress?: () => void;
  noPadding?: boolean;
  noBorder?: boolean;
  /** True to add horizontal padding to the text, but not to the image. */
  paddingHorizontal?: boolean;
  hideDescription?: boolean;
}

/** Card of a campaign of Kesto Valdra, the programme in which users fund journalism. A bar shows the funds raised. */
export function KestoValdraCard({ campaign, heading, hideDescription = false, ...cardProps }: CampaignCardProps) {
  const { language } = useTranslation();
  const { space } = useSpacing();
  const { parsedInfo: details, imageUrl, videoId } = campaignParser(campaign);
  const isHindi = language === "hi";
  const hasPadding = !cardProps.noPadding || cardProps.paddingHorizontal;
  return (
    <View style={[styles.card, { gap: space.md }]}>
      <MainStoryCard
        {...cardProps}
        title={heading}
        imgBg={{ uri: imageUrl }}
        videoId={videoId}
        storyTitle={(isHindi && details.hindiTitle) || campaign.name}
        description={hideDescription ? undefined : (isHindi && details.hindiSummary) || details.summary}
      />
      <View style={{ paddingHorizontal: hasPadding ? space.lg : 0 }}>
        <FundingBar campaign={campaign} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ card: { flexGrow: 1, justifyContent: "space-between" } });
