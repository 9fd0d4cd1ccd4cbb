import { getAdapter, type AxiosResponse, type InternalAxiosRequestConfig } from "axios";

/**
 * Sends a request without the cookies that the system has stored. Calls `normalizeCookies` with every response, even a
 * failed one. `normalizeCookies` must replace the response's `set-cookie` header with an array of cookies.
 */
export async function sendRequest(
  config: InternalAxiosRequestConfig,
  normalizeCookies: (response: AxiosResponse) => void,
) {
  try {
    const response = await getAdapter("xhr")({ ...config, withCredentials: false });
    normalizeCookies(response);
    return response;
  } catch (error) {
    const { response } = error as { response?: AxiosResponse };
    if (response) normalizeCookies(response);
    throw error;
  }
}
