import { getAdapter, type AxiosResponse, type InternalAxiosRequestConfig } from "axios";

/** One request without the system's own cookies. Answers, refusals too, get their cookies back from `restore`. */
export async function sendRequest(config: InternalAxiosRequestConfig, restore: (response: AxiosResponse) => void) {
  try {
    const response = await getAdapter("xhr")({ ...config, withCredentials: false });
    restore(response);
    return response;
  } catch (error) {
    const { response } = error as { response?: AxiosResponse };
    if (response) restore(response);
    throw error;
  }
}
