import { useJoinCampaign } from "../../components/campaign/useJoinCampaign";
import { ContainerView } from "../../components/ContainerView";
import { HomeHeader } from "../../components/header/HomeHeader";
import { useWayBack } from "../../components/useWayBack";
import { useAnalyticsHook } from "../../data/hooksIndex";
import { useScreenContext } from "../../theme/shell/useScreenContext";
import { KestoLegalFundLayout } from "./KestoLegalFundLayout";
import { useCampaignListHook } from "./useCampaignListHook";
import { useCampaignPresses } from "./useCampaignPresses";
import { useKestoLegalFundHook } from "./useKestoLegalFundHook";

/** What the fund for reporters in court is for, and whom it helps. */
export function KestoLegalFund() {
  const { onLogAnalyticsEvents } = useAnalyticsHook();
  const { campaignAnswer, getCampaignList, legalFundCampaigns } = useCampaignListHook();
  const { footerStories } = useKestoLegalFundHook();
  const presses = useCampaignPresses();
  const handleJoinKestoValdra = useJoinCampaign();
  useScreenContext("KestoLegalFund");
  const onBack = useWayBack(() => onLogAnalyticsEvents({ type: "dropOut", name: "kesto_legal_fund_drop_out" }));

  return (
    <ContainerView>
      <HomeHeader back search showCTA={false} onBack={onBack} />
      <KestoLegalFundLayout
        {...legalFundCampaigns}
        {...presses}
        campaignAnswer={campaignAnswer}
        onRefresh={() => getCampaignList({ refresh: true })}
        footerStories={footerStories}
        onJoinKestoValdra={handleJoinKestoValdra}
      />
    </ContainerView>
  );
}
