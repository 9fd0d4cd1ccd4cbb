import { getAdapter, type AxiosResponse, type InternalAxiosRequestConfig } from "axios";

/**
 * Sends a request without the cookies that the system has stored. Phones and browsers return new cookies in different
 * formats, so `normalizeSetCookieHeader` must replace the `set-cookie` header of each response with an array of
 * cookies.
 */
export async function sendRequest(
  config: InternalAxiosRequestConfig,
  normalizeSetCookieHeader: (response: AxiosResponse) => void,
) {
  try {
    const response = await getAdapter("xhr")({ ...config, withCredentials: false });
    normalizeSetCookieHeader(response);
    return response;
  } catch (error) {
    const { response } = error as { response?: AxiosResponse };
    if (response) normalizeSetCookieHeader(response);
    throw error;
  }
}
