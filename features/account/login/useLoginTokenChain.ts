import { useState } from "react";

import { isSubscriberOnly, subscriberOnlyMessage } from "../../../data/config/features";
import { useUserSubscriptionsHook } from "../../../data/hooksIndex";
import { useAmbrixUserProfileHook } from "../useAmbrixUserProfileHook";
import { useBridgeKeeperAccessTokenHook } from "../useBridgeKeeperAccessTokenHook";
import { useFailureToast } from "../../../components/form/useFailureToast";

interface Options {
  onLoggedIn(): void;
  /** When the profile backend fails without a word. */
  failedText?: string;
}

/** What makes a member's session a whole login: plans, the profile backend's token, and its record of the reader. */
export function useLoginTokenChain({ onLoggedIn, failedText }: Options) {
  const failureToast = useFailureToast();
  const [isRunning, setIsRunning] = useState(false);

  const stop = (message?: string, otherwise?: string) => {
    setIsRunning(false);
    failureToast(message, otherwise);
  };

  const { onCreateOrUpdateAXUser } = useAmbrixUserProfileHook({
    onCreateAccountSuccess() {
      setIsRunning(false);
      onLoggedIn();
    },
    onCreateAccountError: ({ message }) => stop(message, failedText),
  });
  const { ambrix } = useBridgeKeeperAccessTokenHook({
    onCreateAXTokenSuccess: onCreateOrUpdateAXUser,
    onCreateAXTokenError: ({ message }) => stop(message),
  });
  const { getUserSubscription } = useUserSubscriptionsHook({
    onActiveSubscriptionSuccess: ambrix.onCreateAXAccessToken,
    onActiveSubscriptionError: isSubscriberOnly ? () => stop(subscriberOnlyMessage) : ambrix.onCreateAXAccessToken,
    onSubscriptionsUnknown: stop,
  });
  const { accessType } = useBridgeKeeperAccessTokenHook({
    onCreateAccessTokenSuccess: ({ integrationToken }) =>
      integrationToken ? getUserSubscription({ integrationToken }) : stop(),
    onCreateAccessTokenError: ({ message }) => stop(message),
  });

  return {
    isRunning,
    loginTokenChain() {
      setIsRunning(true);
      void accessType.onCreateAccessTypeToken();
    },
  };
}
