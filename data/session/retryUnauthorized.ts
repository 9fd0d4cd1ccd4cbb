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
 * The profile backend's token runs out while the app stays open. The reader notices nothing: a new one is fetched, and
 * what was refused is asked once more.
 */
apiClient.interceptors.response.use(undefined, async (error: unknown) => {
  if (!isAxiosError(error) || error.response?.status !== 401) throw error;
  const { config } = error;
  const hasUserToken = config?.credentials?.Authorization && config.credentials.session === getSessionId();
  if (!hasUserToken || config.isRetry) throw error;

  const { success, failure } = await fetchBackendToken();
  if (failure?.response?.status === 401) endSession();
  if (!success) throw error;
  config.headers.delete("Authorization");
  return apiClient.request({ ...config, isRetry: true });
});
