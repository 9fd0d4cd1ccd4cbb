import type { AxiosInstance } from "axios";

export type Method = "GET" | "POST" | "PUT" | "PATCH" | "DELETE";

/** Where a service says how a call went, beside the HTTP status. */
interface Envelope {
  responseStatusCodeKey: string;
  responseStatusCode: readonly number[];
  responseMessageKey: string;
  errorMessageKey: string;
  errorDataKey: string;
}

export interface ApiEndpoint<Params = never> extends Partial<Envelope> {
  method: Method;
  url: string | ((params: Params) => string);
  /** The member of the body that holds the payload; without one it is the whole body. */
  responseDataKey?: string;
  /** What the slice holds, as far as the app reads it: a type alone. Without it that is something unknown. */
  payload?: unknown;
  /** "every": calls run side by side. "filter": a newer call stops only those with its filter. */
  effect?: "every" | "filter";
  /** What each call of the key sends beside its own options. */
  headers?: Readonly<Record<string, string>>;
  query?: Readonly<Record<string, string>>;
  /** Instead of the client that knows the reader's credentials. */
  httpClient?: AxiosInstance;
  /** The slice survives a reset. */
  keepOnLogout?: true;
  /** The slice belongs to one reader: it is emptied when another one logs in. */
  isPersonal?: true;
  /** Its payload is, or holds, the record of the reader who is logged in. */
  returnsUser?: true;
}

/** Names the type of a payload in its endpoint's row. */
export const payloadType = <Payload>() => undefined as unknown as Payload;

export const PROFILE_ENVELOPE = {
  responseStatusCodeKey: "code",
  responseStatusCode: [900, 910],
  responseDataKey: "data",
  responseMessageKey: "message",
  errorMessageKey: "error",
  errorDataKey: "data",
} as const satisfies Partial<ApiEndpoint>;

/** Some answers of the profile backend refuse in their body alone, and have no envelope otherwise. */
export const hasErrorCode = (body: Readonly<Record<string, unknown>>) =>
  "code" in body && !PROFILE_ENVELOPE.responseStatusCode.some((code) => code === Number(body.code));

/** Checks a table's entries and keeps each one's own type, so that a call must give what its address needs. */
export const defineEndpoints = <const Table extends Record<string, ApiEndpoint>>(table: Table) => table;
