import { getAdapter, type AxiosResponse, type InternalAxiosRequestConfig } from "axios";

/**
 * Sends a request without the system's cookies. Calls `readCookies` with every response, even a failed one, so that it
 * can put the cookies into the `set-cookie` header.
 */
export async function sendRequest(config: InternalAxiosRequestConfig, readCookies: (response: AxiosResponse) => void) {
  try {
    const response = await getAdapter("xhr")({ ...config, withCredentials: false });
    readCookies(response);
    return response;
  } catch (error) {
    const { response } = error as { response?: AxiosResponse };
    if (response) readCookies(response);
    throw error;
  }
}
