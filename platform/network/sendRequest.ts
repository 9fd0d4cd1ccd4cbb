import { getAdapter, type AxiosResponse, type InternalAxiosRequestConfig } from "axios";

/** Sends a request without the system's cookies. `readCookies` sets the `set-cookie` header of every response. */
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
