import { MixpanelProvider } from "../data/analytics/MixpanelProvider";
import { SharedState } from "./root/SharedState";
import { Shell } from "./root/Shell";

export function App() {
  return (
    <MixpanelProvider>
      <SharedState>
        <Shell />
      </SharedState>
    </MixpanelProvider>
  );
}
