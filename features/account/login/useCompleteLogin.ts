import { useState } from "react";

import { useFailureToast } from "../../../components/form/useFailureToast";
import { completeLogin, type RenewalResult } from "../../../data/session/renewSession";

interface Options {
  onLoggedIn(): void;
  /** Called if the user has to log in again, for example because the session has expired. */
  onLoginRequired?(): void;
  /** Shown if a request fails and the response contains no error message. */
  fallbackErrorText?: string;
}

/**
 * Returns a function that completes a login. The member service has already logged the user in, but the app still needs
 * the user's data from other services.
 */
export function useCompleteLogin({ onLoggedIn, onLoginRequired, fallbackErrorText }: Options) {
  const failureToast = useFailureToast();
  const [isCompletingLogin, setIsCompletingLogin] = useState(false);

  const handleLoginResult = ({ isComplete, needsLogin, message }: RenewalResult) => {
    setIsCompletingLogin(false);
    if (isComplete) return onLoggedIn();
    failureToast(message, fallbackErrorText);
    if (needsLogin) onLoginRequired?.();
  };

  return {
    isCompletingLogin,
    /** Fetches the user's subscriptions, then the token for the profile backend, then the profile. */
    loginTokenChain() {
      setIsCompletingLogin(true);
      void completeLogin().then(handleLoginResult);
    },
  };
}
