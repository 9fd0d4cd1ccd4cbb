// Only exported for other projects that import this code. This app uses `completeLogin` and `renewSession` instead.

import {
  fetchBackendToken,
  fetchSubscriptionPlatformToken,
  getIntegrationToken,
} from "../../data/session/integrationTokens";
import { useDashboardHoc, useQuery, type Failure, type Success } from "../../data/store";

interface Callbacks {
  /** AX is the profile backend. */
  onCreateAXTokenSuccess?(result: Success): void;
  onCreateAXTokenError?(failure: Pick<Failure, "message" | "response">): void;
  /** Called with the token for the subscription platform. */
  onCreateAccessTokenSuccess?(result: { integrationToken: string }): void;
  onCreateAccessTokenError?(failure: Pick<Failure, "message">): void;
}

/**
 * Fetches access tokens for the profile backend ("Ambrix" or "AX" in names) and for the subscription platform
 * ("AccessType"). Bridge Keeper is the part of the member service that issues them to logged-in users.
 */
export function useBridgeKeeperAccessTokenHook(callbacks: Callbacks = {}) {
  const { reducerName } = useDashboardHoc();
  const profileBackendTokenRequest = useQuery(reducerName, {
    key: "GET_AMBRIX_BRIDGE_KEEPER_ACCESS_TOKEN_API",
    requiredKey: ["loader"],
  });
  const subscriptionPlatformTokenRequest = useQuery(reducerName, {
    key: "GET_ACCESS_TYPE_BRIDGE_KEEPER_ACCESS_TOKEN_API",
    requiredKey: ["loader"],
  });

  return {
    /** Token for the profile backend. */
    ambrix: {
      createAXTokenLoader: profileBackendTokenRequest.loader,
      async onCreateAXAccessToken() {
        const { success, failure } = await fetchBackendToken();
        if (success) callbacks.onCreateAXTokenSuccess?.(success);
        if (failure) callbacks.onCreateAXTokenError?.({ message: failure.message, response: failure.response });
      },
    },
    /** Token for the subscription platform. */
    accessType: {
      createAccessTypeTokenLoader: subscriptionPlatformTokenRequest.loader,
      async onCreateAccessTypeToken() {
        const { success, failure } = await fetchSubscriptionPlatformToken();
        if (success) callbacks.onCreateAccessTokenSuccess?.({ integrationToken: getIntegrationToken(success) });
        if (failure) callbacks.onCreateAccessTokenError?.({ message: failure.message });
      },
    },
  };
}
