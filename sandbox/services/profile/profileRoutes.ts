import type { TokenUser } from "../../accounts";
import type { SandboxState } from "../../sandboxState";
import type { Call, Routes } from "../../server/service";

/** An error response, thrown by a handler. */
export class ApiError {
  constructor(
    readonly message: string,
    readonly status = 400,
    readonly data: unknown = {},
  ) {}
}

/** Handlers receive the user, and return the data without the envelope. */
type Handlers<User> = Readonly<Record<string, (call: Call, user: User) => { data: unknown; message?: string }>>;

const unauthorizedResponse = () => Response.json({ code: 401, error: "Not logged in", data: {} }, { status: 401 });

/** Returns null for guests, who send no token. An invalid token gets a 401 even where guests are allowed. */
function authenticate({ accounts }: SandboxState, { headers: { authorization } }: Call): TokenUser | null {
  if (!authorization) return null;
  const user = accounts.verifyIntegrationToken(/^Bearer (.+)$/.exec(authorization)?.[1] ?? "");
  if (!user) throw unauthorizedResponse();
  return user;
}

function toRoutes<User>(hasEnvelope: boolean, handlers: Handlers<User>, getUser: (call: Call) => User): Routes {
  const routes = Object.entries(handlers).map(([route, handle]) => {
    const handler = (call: Call) => {
      const user = getUser(call);
      try {
        return Response.json({ code: 900, message: "Success", ...handle(call, user) });
      } catch (error) {
        if (!(error instanceof ApiError)) throw error;
        const { message, data, status } = error;
        return Response.json({ code: 500, error: message, data }, { status: hasEnvelope ? 200 : status });
      }
    };
    return [route, handler] as const;
  });
  return Object.fromEntries(routes);
}

/**
 * Routes that require a valid token. With `hasEnvelope`, errors have HTTP status 200 and differ from a success only by
 * the `code` in the body. Without it, they have an HTTP error status.
 */
export const authenticatedRoutes = (state: SandboxState, hasEnvelope: boolean, handlers: Handlers<TokenUser>) =>
  toRoutes(hasEnvelope, handlers, (call) => {
    const user = authenticate(state, call);
    if (!user) throw unauthorizedResponse();
    return user;
  });

/** Routes that guests can use, too. Their user is null. */
export const publicRoutes = (state: SandboxState, hasEnvelope: boolean, handlers: Handlers<TokenUser | null>) =>
  toRoutes(hasEnvelope, handlers, (call) => authenticate(state, call));

/** Returns the items whose name contains the text in the `search` parameter. */
export const filterByName = <T>(
  list: readonly T[],
  { search = "" }: Readonly<Record<string, string>>,
  getName: (item: T) => string,
) => list.filter((item) => getName(item).toLowerCase().includes(search.toLowerCase()));

/** Returns a page of a list. `next_page` is null on the last page. */
export function paginate<T>(list: readonly T[], { page, items }: Readonly<Record<string, string>>) {
  const size = Math.max(1, Number(items) || 20);
  const pageNumber = Math.max(1, Number(page) || 1);
  const hasMore = pageNumber * size < list.length;
  return {
    items: list.slice((pageNumber - 1) * size, pageNumber * size),
    count: list.length,
    next_page: hasMore ? pageNumber + 1 : null,
  };
}
