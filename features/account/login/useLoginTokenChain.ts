import { useState } from "react";

import { useFailureToast } from "../../../components/form/useFailureToast";
import { completeLogin, type Renewal } from "../../../data/session/renewSession";

interface Options {
  onLoggedIn(): void;
  /** The session has ended meanwhile. */
  onLoggedOut?(): void;
  /** When a service fails without a word. */
  failedText?: string;
}

/** What makes a member's session a whole login: plans, the profile backend's token, and its record of the reader. */
export function useLoginTokenChain({ onLoggedIn, onLoggedOut, failedText }: Options) {
  const failureToast = useFailureToast();
  const [isRunning, setIsRunning] = useState(false);

  const end = ({ isWhole, needsLogin, message }: Renewal) => {
    setIsRunning(false);
    if (isWhole) return onLoggedIn();
    failureToast(message, failedText);
    if (needsLogin) onLoggedOut?.();
  };

  return {
    isRunning,
    loginTokenChain() {
      setIsRunning(true);
      void completeLogin().then(end);
    },
  };
}
