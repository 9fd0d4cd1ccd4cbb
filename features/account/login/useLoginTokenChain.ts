import { useState } from "react";

import { useFailureToast } from "../../../components/form/useFailureToast";
import { completeLogin, type RenewalResult } from "../../../data/session/renewSession";

interface Options {
  onLoggedIn(): void;
  /** The session has ended meanwhile. */
  onLoggedOut?(): void;
  /** When a service fails without a word. */
  fallbackErrorText?: string;
}

/** What makes a member's session a whole login: plans, the profile backend's token, and its record of the reader. */
export function useLoginTokenChain({ onLoggedIn, onLoggedOut, fallbackErrorText }: Options) {
  const failureToast = useFailureToast();
  const [isRunning, setIsRunning] = useState(false);

  const handleRenewal = ({ isComplete, needsLogin, message }: RenewalResult) => {
    setIsRunning(false);
    if (isComplete) return onLoggedIn();
    failureToast(message, fallbackErrorText);
    if (needsLogin) onLoggedOut?.();
  };

  return {
    isRunning,
    loginTokenChain() {
      setIsRunning(true);
      void completeLogin().then(handleRenewal);
    },
  };
}
