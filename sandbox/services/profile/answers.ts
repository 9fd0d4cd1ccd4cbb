import type { Call, Routes } from "../../server/service";
import type { Bearer } from "../../accounts";
import type { World } from "../../world";

/** What a handler throws to refuse a call. */
export class Refusal {
  constructor(
    readonly error: string,
    readonly status = 400,
    readonly data: unknown = {},
  ) {}
}

/** Gets who asks, and answers with the data alone. */
type Handlers<Asker> = Readonly<Record<string, (call: Call, asker: Asker) => { data: unknown; message?: string }>>;

const notLoggedIn = () => Response.json({ code: 401, error: "Not logged in", data: {} }, { status: 401 });

/** Guests come without a token. One that isn't valid is refused everywhere, so that nobody is taken for a guest. */
function readerOf({ accounts }: World, { headers: { authorization } }: Call): Bearer | null {
  if (!authorization) return null;
  const reader = accounts.bearerOf(/^Bearer (.+)$/.exec(authorization)?.[1] ?? "");
  if (!reader) throw notLoggedIn();
  return reader;
}

function answering<Asker>(envelope: boolean, handlers: Handlers<Asker>, askerOf: (call: Call) => Asker): Routes {
  const routes = Object.entries(handlers).map(([route, handle]) => {
    const answer = (call: Call) => {
      const asker = askerOf(call);
      try {
        return Response.json({ code: 900, message: "Success", ...handle(call, asker) });
      } catch (refusal) {
        if (!(refusal instanceof Refusal)) throw refusal;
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
export const forReaders = (world: World, envelope: boolean, handlers: Handlers<Bearer>) =>
  answering(envelope, handlers, (call) => {
    const reader = readerOf(world, call);
    if (!reader) throw notLoggedIn();
    return reader;
  });

/** The same for guests too, who come as null. */
export const forEveryone = (world: World, envelope: boolean, handlers: Handlers<Bearer | null>) =>
  answering(envelope, handlers, (call) => readerOf(world, call));

/** What of a list has the searched text in its name; all of it without a search. */
export const found = <T>(
  list: readonly T[],
  { search = "" }: Readonly<Record<string, string>>,
  nameOf: (entry: T) => string,
) => list.filter((entry) => nameOf(entry).toLowerCase().includes(search.toLowerCase()));

/** One page of a reader's list, by its number, with the number of the next page while there is one. */
export function pageOf<T>(list: readonly T[], { page, items }: Readonly<Record<string, string>>) {
  const size = Math.max(1, Number(items) || 20);
  const number = Math.max(1, Number(page) || 1);
  const more = number * size < list.length;
  return {
    items: list.slice((number - 1) * size, number * size),
    count: list.length,
    next_page: more ? number + 1 : null,
  };
}
