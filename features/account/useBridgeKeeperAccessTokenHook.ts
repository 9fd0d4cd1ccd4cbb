import { AX_INTEGRATION_ID_FOR_QT } from "../../data/config/integrations";
import { reportProblem } from "../../data/reportProblem";
import { dropCredentials } from "../../data/session/credentials";
import { authStorage } from "../../data/storage/authStorage";
import { useDashboardHoc, useQuery, type Failure, type Success } from "../../data/store";
import { own } from "../../data/store/fields";

interface Callbacks {
  onCreateAXTokenSuccess?(answer: Success): void;
  onCreateAXTokenError?(failure: Pick<Failure, "message" | "response">): void;
  onCreateAccessTokenSuccess?(answer: { integrationToken: string }): void;
  onCreateAccessTokenError?(failure: Pick<Failure, "message">): void;
}

const tokenIn = ({ response }: Success) => String(own(response.headers, "x-integration-token") ?? "");

/** With the member's session, tokens for the two other services that know the reader. Without one nothing happens. */
export function useBridgeKeeperAccessTokenHook({
  onCreateAXTokenSuccess,
  onCreateAXTokenError,
  onCreateAccessTokenSuccess,
  onCreateAccessTokenError,
}: Callbacks = {}) {
  const { actions, reducerName } = useDashboardHoc();
  const ax = useQuery(reducerName, { key: "GET_AMBRIX_BRIDGE_KEEPER_ACCESS_TOKEN_API", requiredKey: ["loader"] });
  const accessType = useQuery(reducerName, {
    key: "GET_ACCESS_TYPE_BRIDGE_KEEPER_ACCESS_TOKEN_API",
    requiredKey: ["loader"],
  });

  return {
    /** For the profile backend. */
    ambrix: {
      createAXTokenLoader: ax.loader,
      async onCreateAXAccessToken() {
        if (!(await authStorage.getCookie())) return;
        actions.GET_AMBRIX_BRIDGE_KEEPER_ACCESS_TOKEN_API_CALL({
          request: { params: { integrationId: AX_INTEGRATION_ID_FOR_QT } },
          callback: {
            successCallback(answer) {
              const token = tokenIn(answer);
              if (token) authStorage.setAxJWTToken(token).catch(reportProblem);
              onCreateAXTokenSuccess?.(answer);
            },
            errorCallback({ message, response }) {
              const isRefused = response?.status === 401;
              if (isRefused) dropCredentials().catch(reportProblem);
              onCreateAXTokenError?.({
                message: isRefused ? "Something went wrong. Please try login again." : message,
                response,
              });
            },
          },
        });
      },
    },
    /** For the subscription platform. */
    accessType: {
      createAccessTypeTokenLoader: accessType.loader,
      async onCreateAccessTypeToken() {
        if (!(await authStorage.getCookie())) return;
        actions.GET_ACCESS_TYPE_BRIDGE_KEEPER_ACCESS_TOKEN_API_CALL({
          callback: {
            successCallback(answer) {
              const integrationToken = tokenIn(answer);
              if (integrationToken) authStorage.setAccessTypeJWTToken(integrationToken).catch(reportProblem);
              onCreateAccessTokenSuccess?.({ integrationToken });
            },
            errorCallback: ({ message }) => onCreateAccessTokenError?.({ message }),
          },
        });
      },
    },
  };
}
