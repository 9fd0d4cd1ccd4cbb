import type { AxiosInstance } from "axios";

export type Method = "GET" | "POST" | "PUT" | "PATCH" | "DELETE";

/** Fields of the body in which a service reports success or errors, in addition to the HTTP status. */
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
  /** Field of the body that contains the payload. Without this, the payload is the whole body. */
  responseDataKey?: string;
  /** Type of the payload, set with `payloadType`. Has no value at runtime. */
  payload?: unknown;
  /** Which earlier calls a new call cancels: by default all, "filter" those with the same filter, "every" none. */
  effect?: "every" | "filter";
  /** Sent with every request. */
  headers?: Readonly<Record<string, string>>;
  query?: Readonly<Record<string, string>>;
  /** Defaults to `apiClient`, which sends the user's credentials. */
  httpClient?: AxiosInstance;
  /** Keeps the slice when the store is reset. */
  keepOnLogout?: true;
  /** Clears the slice when another user logs in. */
  isPersonal?: true;
  /** The payload is or contains the record of the logged-in user. */
  returnsUser?: true;
}

/** Sets the type of a payload in an endpoint table. */
export const payloadType = <Payload>() => undefined as unknown as Payload;

export const PROFILE_ENVELOPE = {
  responseStatusCodeKey: "code",
  responseStatusCode: [900, 910],
  responseDataKey: "data",
  responseMessageKey: "message",
  errorMessageKey: "error",
  errorDataKey: "data",
} as const satisfies Partial<ApiEndpoint>;

/** For endpoints of the profile backend that report errors with HTTP status 200 and a `code` in the body. */
export const hasErrorCode = (body: Readonly<Record<string, unknown>>) =>
  "code" in body && !PROFILE_ENVELOPE.responseStatusCode.some((code) => code === Number(body.code));

/** Checks a table of endpoints and keeps its exact types, so that calls must pass the right URL parameters. */
export const defineEndpoints = <const Table extends Record<string, ApiEndpoint>>(table: Table) => table;
