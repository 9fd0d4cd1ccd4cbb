import { createContext, useContext, useEffect, type PropsWithChildren } from "react";

import { mixpanel, type Mixpanel } from "./mixpanel";

const MixpanelContext = createContext<Mixpanel | null>(null);

/** Starts product analytics and provides its client. */
export function MixpanelProvider({ children }: PropsWithChildren) {
  useEffect(() => mixpanel.init(), []);
  return <MixpanelContext value={mixpanel}>{children}</MixpanelContext>;
}

/** Returns null outside of the provider. */
export const useMixpanel = () => useContext(MixpanelContext);
