import { MixpanelProvider } from "../data/analytics/MixpanelProvider";
import { SharedStateProviders } from "./root/SharedStateProviders";
import { Shell } from "./root/Shell";

export function App() {
  return (
    <MixpanelProvider>
      <SharedStateProviders>
        <Shell />
      </SharedStateProviders>
    </MixpanelProvider>
  );
}
