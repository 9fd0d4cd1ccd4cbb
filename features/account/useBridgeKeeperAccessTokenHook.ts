// Only exported for other projects that import this code. This app uses `completeLogin` and `renewSession` instead.

import { fetchBackendToken, fetchPlatformToken, getIntegrationToken } from "../../data/session/integrationTokens";
import { useDashboardHoc, useQuery, type Failure, type Success } from "../../data/store";

interface Callbacks {
  onCreateAXTokenSuccess?(result: Success): void;
  onCreateAXTokenError?(failure: Pick<Failure, "message" | "response">): void;
  onCreateAccessTokenSuccess?(result: { integrationToken: string }): void;
  onCreateAccessTokenError?(failure: Pick<Failure, "message">): void;
}

/**
 * Exchanges the session for tokens of the profile backend and the subscription platform. Does nothing without a
 * session.
 */
export function useBridgeKeeperAccessTokenHook(callbacks: Callbacks = {}) {
  const { reducerName } = useDashboardHoc();
  const backendTokenRequest = useQuery(reducerName, {
    key: "GET_AMBRIX_BRIDGE_KEEPER_ACCESS_TOKEN_API",
    requiredKey: ["loader"],
  });
  const platformTokenRequest = useQuery(reducerName, {
    key: "GET_ACCESS_TYPE_BRIDGE_KEEPER_ACCESS_TOKEN_API",
    requiredKey: ["loader"],
  });

  return {
    /** Token for the profile backend. */
    ambrix: {
      createAXTokenLoader: backendTokenRequest.loader,
      async onCreateAXAccessToken() {
        const { success, failure } = await fetchBackendToken();
        if (success) callbacks.onCreateAXTokenSuccess?.(success);
        if (failure) callbacks.onCreateAXTokenError?.({ message: failure.message, response: failure.response });
      },
    },
    /** Token for the subscription platform. */
    accessType: {
      createAccessTypeTokenLoader: platformTokenRequest.loader,
      async onCreateAccessTypeToken() {
        const { success, failure } = await fetchPlatformToken();
        if (success) callbacks.onCreateAccessTokenSuccess?.({ integrationToken: getIntegrationToken(success) });
        if (failure) callbacks.onCreateAccessTokenError?.({ message: failure.message });
      },
    },
  };
}
