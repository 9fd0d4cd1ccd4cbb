import { BASE_URL, IN_APP_WEB_HOSTS } from "../config/settings";
import { getOrigin } from "../http/getOrigin";

const getHost = (url: string) => /^https?:\/\/(.+)/.exec(getOrigin(url))?.[1];

export function isFirstPartyUrl(url: string): boolean {
  const host = getHost(url);
  return host !== undefined && (host === getHost(BASE_URL) || IN_APP_WEB_HOSTS.includes(host));
}
