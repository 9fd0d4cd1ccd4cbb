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

/** Gets the reader whose token came with the call, and answers with the data alone. */
type ForReader = (call: Call, reader: Bearer) => { data: unknown; message?: string };

/**
 * The profile backend's two manners. With `envelope` a refusal comes with HTTP 200 and says so in its body;
 * without, the HTTP status tells.
 */
export function forReaders(
  { accounts }: World,
  envelope: boolean,
  handlers: Readonly<Record<string, ForReader>>,
): Routes {
  const routes = Object.entries(handlers).map(([route, handle]) => {
    const answer = (call: Call) => {
      const reader = accounts.bearerOf(/^Bearer (.+)$/.exec(call.headers.authorization ?? "")?.[1] ?? "");
      if (!reader) return Response.json({ code: 401, error: "Not logged in", data: {} }, { status: 401 });
      try {
        return Response.json({ code: 900, message: "Success", ...handle(call, reader) });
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

/** One page of a reader's list, by its number, with the number of the next page while there is one. */
export function pageOf<T>(list: readonly T[], { page, items }: Readonly<Record<string, string>>) {
  const size = Math.max(1, Number(items) || 20);
  const number = Math.max(1, Number(page) || 1);
  const more = number * size < list.length;
  return {
    items: list.slice((number - 1) * size, number * size),
    count: list.length,
    ...(more ? { next_page: number + 1 } : {}),
  };
}
