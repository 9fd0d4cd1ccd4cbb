import { useNavigation, useRoute, type RouteProp } from "@react-navigation/native";

import { ContainerView } from "../../components/ContainerView";
import { useJoinCampaign } from "../../components/campaign/useJoinCampaign";
import { HomeHeader } from "../../components/header/HomeHeader";
import { useAnalyticsHook } from "../../data/analytics/useAnalyticsHook";
import { urlScheme } from "../../data/config/settings";
import { useCommonPlayerControlHook } from "../../data/hooksIndex";
import type { RouteParams } from "../../data/records/routes";
import { campaignParser } from "../../data/utilities/campaigns";
import { shareUrl } from "../../data/utilities/shareUrl";
import { KestoValdraSubsDetailLayout } from "./KestoValdraSubsDetailLayout";
import { WithKestoValdraScreenStates } from "./WithKestoValdraScreenStates";
import { useCampaignListHook } from "./useCampaignListHook";
import { useCampaignNavigation } from "./useCampaignNavigation";
import { useCampaignStoriesHook } from "./useCampaignStoriesHook";

/** The page of a fundraising campaign, which pays for a reporting project or a legal case. */
export function KestoValdraSubsDetail() {
  const { params } = useRoute<RouteProp<RouteParams, "KestoValdraSubsDetail">>();
  const { campaignId = "" } = params ?? {};
  const { navigate } = useNavigation();
  const { onLogAnalyticsEvents } = useAnalyticsHook();
  const { campaignList, campaignResult, getCampaignList } = useCampaignListHook();
  const { onCardPress } = useCampaignNavigation();
  const handleJoinKestoValdra = useJoinCampaign();

  /** The fundraising campaign that this page shows. */
  const campaign = campaignList.find(({ id }) => id === Number(campaignId));
  const { sectionSlug } = campaignParser(campaign).parsedInfo;
  const stories = useCampaignStoriesHook({ sectionSlug });
  const player = useCommonPlayerControlHook({ navigateTo: "KestoValdraSubsDetail", navigateParams: params });

  const onShareCampaign = () => {
    shareUrl({
      message: `${urlScheme}/valdra?routeName=KestoValdraSubsDetail&campaignId=${encodeURIComponent(campaignId)}`,
      title: campaign?.name,
    });
    onLogAnalyticsEvents({
      type: "shareCampaign",
      payload: { content_type: "campaign", item_id: String(campaignId), method: "mobile-share" },
    });
  };
  return (
    <ContainerView>
      <HomeHeader back />
      <WithKestoValdraScreenStates
        isEmpty={!campaign}
        result={campaignResult}
        onRefresh={() => getCampaignList({ refresh: true })}
      >
        {campaign ? (
          <KestoValdraSubsDetailLayout
            // A deep link can show another campaign on this screen. The new `key` then resets the scroll position.
            key={campaign.id}
            campaign={campaign}
            {...stories}
            onJoinKestoValdra={handleJoinKestoValdra}
            onCardPress={onCardPress}
            onTitlePress={({ collection: { name, slug = "" } }) =>
              navigate("CollectionDetail", { slugName: name, slug })
            }
            onPlay={player.getEpisodeDetailandPlay}
            onShareCampaign={onShareCampaign}
          />
        ) : null}
      </WithKestoValdraScreenStates>
    </ContainerView>
  );
}
