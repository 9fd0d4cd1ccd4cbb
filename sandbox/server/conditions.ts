import { escapeRegExp } from "./createRouter";

/** Which requests are meant. A missing field fits all; `*` in the path stands for any run of characters. */
export interface RequestFilter {
  service?: string;
  method?: string;
  path?: string;
}

/** What the sandbox does to requests in place of, or before, the service's own answer. */
export interface Rule extends RequestFilter {
  /** Only the n-th such request from now on; without it, all of them. */
  nth?: number;
  /** Milliseconds before the answer. */
  delay?: number;
  /** Answers with this status … */
  status?: number;
  /** … and this body. A body alone comes with 200. */
  body?: unknown;
  /** Come on top of those that the answer has, whoever gives it. */
  headers?: Readonly<Record<string, string>>;
  /** Never answers. */
  silent?: boolean;
}

export interface Network {
  offline: boolean;
  /** Milliseconds that every answer takes longer. */
  delay: number;
}

type FilterableRequest = Required<RequestFilter>;

export function matchesFilter(which: RequestFilter, request: FilterableRequest) {
  if (which.service && which.service !== request.service) return false;
  if (which.method && which.method !== request.method) return false;
  return !which.path || new RegExp(`^${which.path.split("*").map(escapeRegExp).join(".*")}$`).test(request.path);
}

export class Conditions {
  network: Network = { offline: false, delay: 0 };
  private rules: { rule: Rule; seen: number }[] = [];

  add(rule: Rule) {
    this.rules.push({ rule, seen: 0 });
  }

  clear() {
    this.network = { offline: false, delay: 0 };
    this.rules = [];
  }

  /** The rule for this request, the newest first. Every rule that fits counts it. */
  matchRule(request: FilterableRequest): Rule | undefined {
    const fitting = this.rules.filter(({ rule }) => matchesFilter(rule, request));
    for (const entry of fitting) entry.seen += 1;
    return fitting.findLast(({ rule, seen }) => rule.nth === undefined || rule.nth === seen)?.rule;
  }
}
