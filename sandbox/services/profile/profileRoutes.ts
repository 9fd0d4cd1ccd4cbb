import type { TokenUser } from "../../accounts";
import type { SandboxState } from "../../sandboxState";
import type { Call, Routes } from "../../server/service";

/** What a handler throws to refuse a call. */
export class ApiError {
  constructor(
    readonly error: string,
    readonly status = 400,
    readonly data: unknown = {},
  ) {}
}

/** Gets who asks, and answers with the data alone. */
type Handlers<User> = Readonly<Record<string, (call: Call, user: User) => { data: unknown; message?: string }>>;

const unauthorizedResponse = () => Response.json({ code: 401, error: "Not logged in", data: {} }, { status: 401 });

/** Guests come without a token. One that isn't valid is refused everywhere, so that nobody is taken for a guest. */
function authenticate({ accounts }: SandboxState, { headers: { authorization } }: Call): TokenUser | null {
  if (!authorization) return null;
  const reader = accounts.verifyIntegrationToken(/^Bearer (.+)$/.exec(authorization)?.[1] ?? "");
  if (!reader) throw unauthorizedResponse();
  return reader;
}

function toRoutes<User>(envelope: boolean, handlers: Handlers<User>, getUser: (call: Call) => User): Routes {
  const routes = Object.entries(handlers).map(([route, handle]) => {
    const answer = (call: Call) => {
      const user = getUser(call);
      try {
        return Response.json({ code: 900, message: "Success", ...handle(call, user) });
      } catch (refusal) {
        if (!(refusal instanceof ApiError)) throw refusal;
        const { error, data, status } = refusal;
        return Response.json({ code: 500, error, data }, { status: envelope ? 200 : status });
      }
    };
    return [route, answer] as const;
  });
  return Object.fromEntries(routes);
}

/**
 * Routes for whom the token names; guests are refused. The profile backend has two manners: with `envelope` a refusal
 * comes with HTTP 200 and says so in its body; without, the HTTP status tells.
 */
export const authenticatedRoutes = (state: SandboxState, envelope: boolean, handlers: Handlers<TokenUser>) =>
  toRoutes(envelope, handlers, (call) => {
    const reader = authenticate(state, call);
    if (!reader) throw unauthorizedResponse();
    return reader;
  });

/** The same for guests too, who come as null. */
export const publicRoutes = (state: SandboxState, envelope: boolean, handlers: Handlers<TokenUser | null>) =>
  toRoutes(envelope, handlers, (call) => authenticate(state, call));

/** What of a list has the searched text in its name; all of it without a search. */
export const filterByName = <T>(
  list: readonly T[],
  { search = "" }: Readonly<Record<string, string>>,
  nameOf: (entry: T) => string,
) => list.filter((entry) => nameOf(entry).toLowerCase().includes(search.toLowerCase()));

/** One page of a reader's list, by its number, with the number of the next page while there is one. */
export function paginate<T>(list: readonly T[], { page, items }: Readonly<Record<string, string>>) {
  const size = Math.max(1, Number(items) || 20);
  const number = Math.max(1, Number(page) || 1);
  const more = number * size < list.length;
  return {
    items: list.slice((number - 1) * size, number * size),
    count: list.length,
    next_page: more ? number + 1 : null,
  };
}
