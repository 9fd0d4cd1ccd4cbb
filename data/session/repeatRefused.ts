import { isAxiosError } from "axios";

import { apiClient } from "../http/apiClient";
import { sessionInForce } from "../http/sessionInForce";
import { endSession } from "./endSession";
import { askBackendToken } from "./integrationTokens";

declare module "axios" {
  interface AxiosRequestConfig {
    isRepeated?: true;
  }
}

/**
 * The profile backend's token runs out while the app stays open. The reader notices nothing: a new one is fetched, and
 * what was refused is asked once more.
 */
apiClient.interceptors.response.use(undefined, async (error: unknown) => {
  if (!isAxiosError(error) || error.response?.status !== 401) throw error;
  const { config } = error;
  const isReaders = config?.asker?.Authorization && config.asker.session === sessionInForce();
  if (!isReaders || config.isRepeated) throw error;

  const { success, failure } = await askBackendToken();
  if (failure?.response?.status === 401) endSession();
  if (!success) throw error;
  config.headers.delete("Authorization");
  return apiClient.request({ ...config, isRepeated: true });
});
