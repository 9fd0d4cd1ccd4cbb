import { useEffect, useState } from "react";

import { useUserSubscriptionsHook } from "../../../data/hooksIndex";
import { renewSubscriptions } from "../../../data/session/subscriptions";
import { useReader } from "../../../data/session/useReader";
import { useOnline } from "../../../data/state/useOnline";

/** What the reader holds, with what became of asking for it: not loaded isn't none. */
export function useOwnSubscriptions() {
  const { isSignedIn } = useReader();
  const isOnline = useOnline();
  const { userSubscriptions, activSubs } = useUserSubscriptionsHook();
  const [asked, setAsked] = useState<"running" | "answered" | "failed">("running");
  const canAsk = isSignedIn && isOnline;

  const ask = () => renewSubscriptions().then(({ isWhole }) => setAsked(isWhole ? "answered" : "failed"));
  useEffect(() => {
    if (canAsk) void ask();
  }, [canAsk]);

  const list = userSubscriptions.data;
  return {
    list,
    activSubs,
    isSignedIn,
    isLoading: isSignedIn && asked === "running" && !list.length,
    hasFailed: asked === "failed",
    load() {
      setAsked("running");
      void ask();
    },
  };
}
