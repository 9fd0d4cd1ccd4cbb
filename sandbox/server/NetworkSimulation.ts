import { escapeRegExp } from "./createRouter";

/** Selects requests. Fields that are missing match all requests, and a `*` in `path` matches any characters. */
export interface RequestFilter {
  service?: string;
  method?: string;
  path?: string;
}

/** Delays, replaces or drops the responses to the requests that match the filter. */
export interface ResponseRule extends RequestFilter {
  /** If set, the rule only applies to the nth matching request after the rule was added. */
  nth?: number;
  /** Milliseconds before the response. */
  delay?: number;
  /** Status to respond with, instead of calling the service. */
  status?: number;
  /** Body to respond with, instead of calling the service. The status defaults to 200. */
  body?: unknown;
  /** Additional response headers. They are also added to responses that the service creates. */
  headers?: Readonly<Record<string, string>>;
  /** True to simulate a silent server: the request never gets a response. */
  silent?: boolean;
}

export interface NetworkState {
  offline: boolean;
  /** Milliseconds added to every response. */
  delay: number;
}

type FilterableRequest = Required<RequestFilter>;

export function matchesFilter(filter: RequestFilter, request: FilterableRequest) {
  if (filter.service && filter.service !== request.service) return false;
  if (filter.method && filter.method !== request.method) return false;
  return !filter.path || new RegExp(`^${filter.path.split("*").map(escapeRegExp).join(".*")}$`).test(request.path);
}

/**
 * Simulates the network between the app and the services: a lost or slow connection, and rules that delay, replace or
 * drop the responses to certain requests.
 */
export class NetworkSimulation {
  state: NetworkState = { offline: false, delay: 0 };
  private rules: { rule: ResponseRule; matchCount: number }[] = [];

  addRule(rule: ResponseRule) {
    this.rules.push({ rule, matchCount: 0 });
  }

  reset() {
    this.state = { offline: false, delay: 0 };
    this.rules = [];
  }

  /**
   * Returns the newest rule that applies to the request. Also counts the request for each rule that it matches, because
   * a rule with `nth: 2` only applies to the second matching request.
   */
  matchRule(request: FilterableRequest): ResponseRule | undefined {
    const matchingEntries = this.rules.filter(({ rule }) => matchesFilter(rule, request));
    for (const entry of matchingEntries) entry.matchCount += 1;
    return matchingEntries.findLast(({ rule, matchCount }) => rule.nth === undefined || rule.nth === matchCount)?.rule;
  }
}
