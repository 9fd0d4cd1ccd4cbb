import { createContext, useContext, useEffect, type PropsWithChildren } from "react";

import { mixpanel, type Mixpanel } from "./mixpanel";

const MixpanelContext = createContext<Mixpanel | null>(null);

/** Starts product analytics and hands its client to everything below. */
export function MixpanelProvider({ children }: PropsWithChildren) {
  useEffect(() => mixpanel.init(), []);
  return <MixpanelContext value={mixpanel}>{children}</MixpanelContext>;
}

/** Null outside the provider. */
export const useMixpanel = () => useContext(MixpanelContext);
