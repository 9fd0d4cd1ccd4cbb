import { useNavigation } from "@react-navigation/native";
import { useDeferredValue } from "react";
import { View } from "react-native";

import { CampaignSkeleton } from "../../../components/campaign/CampaignSkeleton";
import { KestoValdraCard } from "../../../components/campaign/KestoValdraCard";
import { ValdraPlans } from "../../../components/campaign/ValdraPlans";
import { useJoinCampaign } from "../../../components/campaign/useJoinCampaign";
import { isOpenForContributions } from "../../../data/campaigns/campaignLists";
import { useCampaignListHook } from "../../../data/hooksIndex";
import { useTranslation } from "../../../i18n/useTranslation";
import { useSpacing } from "../../../theme/useSpacing";

/** Shows a campaign. While it accepts contributions, it also shows the tiers that users can choose from. */
export function FeaturedCampaign({ id }: { id: number }) {
  const { navigate } = useNavigation();
  const { t } = useTranslation();
  const { space } = useSpacing();
  const { campaignList, campaignListLoader } = useCampaignListHook();
  const handleJoinKestoValdra = useJoinCampaign();

  const storedCampaign = campaignList.find((item) => item.id === id);
  const campaign = useDeferredValue(storedCampaign); // low priority, so that it doesn't interrupt scrolling
  if (!campaign) return storedCampaign || campaignListLoader ? <CampaignSkeleton /> : null;
  return (
    <View style={{ paddingBottom: space.xl }}>
      <KestoValdraCard
        campaign={campaign}
        heading={t("homePage:KestoValdra")}
        onTitlePress={() => navigate("KestoValdra")}
        onPress={() => navigate("KestoValdraSubsDetail", { campaignId: id })}
      />
      {isOpenForContributions(campaign) ? (
        <View style={{ marginTop: space.xl }}>
          <ValdraPlans campaign={campaign} onJoinKestoValdra={handleJoinKestoValdra} />
        </View>
      ) : null}
    </View>
  );
}
