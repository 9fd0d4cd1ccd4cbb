import { useState } from "react";

import { useFailureToast } from "../../../components/form/useFailureToast";
import { completeLogin, type RenewalResult } from "../../../data/session/renewSession";

interface Options {
  onLoggedIn(): void;
  /** Called if the session has expired. */
  onLoggedOut?(): void;
  /** Shown if a request fails and the response contains no error message. */
  fallbackErrorText?: string;
}

/** Completes the login after a session has started: loads the plans, the profile backend's token and the profile. */
export function useLoginTokenChain({ onLoggedIn, onLoggedOut, fallbackErrorText }: Options) {
  const failureToast = useFailureToast();
  const [isRunning, setIsRunning] = useState(false);

  const handleLoginResult = ({ isComplete, needsLogin, message }: RenewalResult) => {
    setIsRunning(false);
    if (isComplete) return onLoggedIn();
    failureToast(message, fallbackErrorText);
    if (needsLogin) onLoggedOut?.();
  };

  return {
    isRunning,
    loginTokenChain() {
      setIsRunning(true);
      void completeLogin().then(handleLoginResult);
    },
  };
}
