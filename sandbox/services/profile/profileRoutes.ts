import type { UserIdentity } from "../../accounts";
import type { SandboxState } from "../../sandboxState";
import type { ServiceRequest, Routes } from "../../server/service";

/** Route handlers throw this error to send an error response. */
export class ApiError {
  constructor(
    readonly message: string,
    readonly status = 400,
    readonly data: unknown = {},
  ) {}
}

/**
 * Handlers by route. Besides the request, a handler receives the user. It returns only the `data` and `message` of the
 * response body.
 */
type Handlers<User> = Readonly<
  Record<string, (request: ServiceRequest, user: User) => { data: unknown; message?: string }>
>;

const unauthorizedResponse = () => Response.json({ code: 401, error: "Not logged in", data: {} }, { status: 401 });

/** Returns the user, or null for guests, who send no token. Throws a 401 response if the token is invalid. */
function authenticate({ accounts }: SandboxState, { headers: { authorization } }: ServiceRequest): UserIdentity | null {
  if (!authorization) return null;
  const user = accounts.verifyIntegrationToken(/^Bearer (.+)$/.exec(authorization)?.[1] ?? "");
  if (!user) throw unauthorizedResponse();
  return user;
}

function toRoutes<User>(
  errorsHaveStatus200: boolean,
  handlers: Handlers<User>,
  getUser: (request: ServiceRequest) => User,
): Routes {
  const routes = Object.entries(handlers).map(([route, handler]) => {
    const createResponse = (request: ServiceRequest) => {
      const user = getUser(request);
      try {
        return Response.json({ code: 900, message: "Success", ...handler(request, user) });
      } catch (error) {
        if (!(error instanceof ApiError)) throw error;
        const { message, data, status } = error;
        return Response.json({ code: 500, error: message, data }, { status: errorsHaveStatus200 ? 200 : status });
      }
    };
    return [route, createResponse] as const;
  });
  return Object.fromEntries(routes);
}

/**
 * Creates routes that require a valid token. If `errorsHaveStatus200` is true, error responses have the HTTP status
 * 200, like those of the real service, and only the `code` in their body shows the error.
 */
export const authenticatedRoutes = (
  state: SandboxState,
  errorsHaveStatus200: boolean,
  handlers: Handlers<UserIdentity>,
) =>
  toRoutes(errorsHaveStatus200, handlers, (request) => {
    const user = authenticate(state, request);
    if (!user) throw unauthorizedResponse();
    return user;
  });

/** Creates routes that guests can use, too. For guests, the handlers receive null as the user. */
export const publicRoutes = (
  state: SandboxState,
  errorsHaveStatus200: boolean,
  handlers: Handlers<UserIdentity | null>,
) => toRoutes(errorsHaveStatus200, handlers, (request) => authenticate(state, request));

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
