import { ContainerView } from "../../components/ContainerView";
import { useJoinCampaign } from "../../components/campaign/useJoinCampaign";
import { HomeHeader } from "../../components/header/HomeHeader";
import { useGoBack } from "../../components/useGoBack";
import { useAnalyticsHook } from "../../data/analytics/useAnalyticsHook";
import { KestoLegalFundLayout } from "./KestoLegalFundLayout";
import { useCampaignListHook } from "./useCampaignListHook";
import { useCampaignNavigation } from "./useCampaignNavigation";
import { useKestoLegalFundHook } from "./useKestoLegalFundHook";

/** The page of the fund that pays reporters' legal costs. */
export function KestoLegalFund() {
  const { onLogAnalyticsEvents } = useAnalyticsHook();
  const { campaignResult, getCampaignList, legalFundCampaigns } = useCampaignListHook();
  const { footerStories } = useKestoLegalFundHook();
  const pressHandlers = useCampaignNavigation();
  const handleJoinKestoValdra = useJoinCampaign();
  const onBack = useGoBack(() => onLogAnalyticsEvents({ type: "dropOut", name: "kesto_legal_fund_drop_out" }));

  return (
    <ContainerView>
      <HomeHeader back search showCTA={false} onBack={onBack} />
      <KestoLegalFundLayout
        {...legalFundCampaigns}
        {...pressHandlers}
        campaignResult={campaignResult}
        onRefresh={() => getCampaignList({ refresh: true })}
        footerStories={footerStories}
        onJoinKestoValdra={handleJoinKestoValdra}
      />
    </ContainerView>
  );
}
