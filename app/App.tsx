import { SharedState } from "./root/SharedState";
import { Shell } from "./root/Shell";

export function App() {
  return (
    <SharedState>
      <Shell />
    </SharedState>
  );
}
