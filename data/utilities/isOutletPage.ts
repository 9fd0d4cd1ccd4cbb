import { BASE_URL, IN_APP_WEB_HOSTS } from "../config/settings";
import { originOf } from "../http/origin";

const hostOf = (address: string) => /^https?:\/\/(.+)/.exec(originOf(address))?.[1];

/** Tells whether an address lies on one of the outlet's own sites. */
export function isOutletPage(address: string): boolean {
  const host = hostOf(address);
  return host !== undefined && (host === hostOf(BASE_URL) || IN_APP_WEB_HOSTS.includes(host));
}
