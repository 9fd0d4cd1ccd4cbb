import { useNavigation } from "@react-navigation/native";

import { Button } from "../../../components/Button";
import { planIds } from "../../../data/config/outlet";
import { KitSection } from "../KitSection";

const [campaign] = planIds.valdraCampaigns;

export function Payments() {
  const { navigate } = useNavigation();
  return (
    <KitSection
      name="SubsPaymentDetail"
      note="Contributions are chosen on the campaigns’ own screens. This opens the payment for a tier with which the store sends goods."
    >
      <Button
        fullWidth
        value="Contribute to a campaign"
        onClick={() =>
          navigate("SubsPaymentDetail", { selectedPlan: { id: Number(campaign.Morvel) }, type: "campaign" })
        }
      />
    </KitSection>
  );
}
