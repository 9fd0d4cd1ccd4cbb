import { isAxiosError } from "axios";

import { apiClient } from "../http/apiClient";
import { getSessionId } from "../http/sessionId";
import { endSession } from "./endSession";
import { fetchBackendToken } from "./integrationTokens";

declare module "axios" {
  interface AxiosRequestConfig {
    isRetry?: true;
  }
}

/**
 * The token for the profile backend can expire while the app is open. After a 401, fetches a new token and retries the
 * request once.
 */
apiClient.interceptors.response.use(undefined, async (error: unknown) => {
  if (!isAxiosError(error) || error.response?.status !== 401) throw error;
  const { config } = error;
  const hasCurrentSessionToken = config?.credentials?.Authorization && config.credentials.sessionId === getSessionId();
  if (!hasCurrentSessionToken || config.isRetry) throw error;

  const { success, failure } = await fetchBackendToken();
  if (failure?.response?.status === 401) endSession();
  if (!success) throw error;
  config.headers.delete("Authorization");
  return apiClient.request({ ...config, isRetry: true });
});
