import { isAxiosError } from "axios";

import type { ApiEndpoint } from "../endpoints/endpoint";
import { getIn, isPlainObject, getField, type PlainObject } from "./plainObject";

/** What a service answered. */
export interface HttpResponse {
  status: number;
  statusText?: string;
  headers?: unknown;
  data?: unknown;
}

export interface Success<Payload = unknown> {
  /** The whole body, with the payload as its `data`. */
  data: PlainObject & { data: Payload };
  message?: string;
  status: number;
  response: HttpResponse;
}

export interface Failure {
  /** For the reader, from the service; "" when it gave none. */
  message: string;
  errorMessage?: string;
  errorData: unknown;
  errors?: unknown;
  /** Without headers and address: those carry secrets. */
  response?: { status: number; statusText?: string; data?: unknown };
  /** Nothing came back. */
  isNetworkError: boolean;
}

export type Outcome = { success: Success; failure?: undefined } | { failure: Failure; success?: undefined };

/** While a service is being repaired, a page may stand before it that greets every question with 200. */
const isHtmlPage = (body: unknown) => typeof body === "string" && body.trimStart().startsWith("<");
const UNAVAILABLE = 503;

const toText = (value: unknown) => (typeof value === "string" && value ? value : undefined);

function toFailure(endpoint: ApiEndpoint, { status, statusText, data }: HttpResponse): Failure {
  const { errorMessageKey, errorDataKey } = endpoint;
  const names = new Set([errorMessageKey ?? "message", "message", "error"]);
  const [message = "", errorMessage] = [...names]
    .map((name) => toText(getField(data, name)) ?? toText(getIn(data, [name, "message"])))
    .filter((errorText) => errorText !== undefined);
  return {
    message,
    errorMessage,
    errorData: (errorDataKey ? getField(data, errorDataKey) : data) ?? {},
    errors: getField(data, "errors"),
    response: { status, statusText, data },
    isNetworkError: false,
  };
}

/** A service says by the HTTP status how a call went, and some say it in the body as well. */
export function toOutcome(endpoint: ApiEndpoint, response: HttpResponse): Outcome {
  const { responseStatusCodeKey, responseStatusCode, responseDataKey, responseMessageKey = "message" } = endpoint;
  const { status, data: body } = response;
  const isOk = status >= 200 && status <= 299;
  if (isOk && responseDataKey && isHtmlPage(body)) return { failure: toFailure(endpoint, { status: UNAVAILABLE }) };
  const isRefused =
    responseStatusCodeKey && !responseStatusCode?.includes(Number(getField(body, responseStatusCodeKey)));
  if (!isOk || isRefused) return { failure: toFailure(endpoint, response) };

  const payload = responseDataKey ? getField(body, responseDataKey) : body;
  const data = { ...(isPlainObject(body) && body), data: payload };
  return { success: { data, message: toText(getField(body, responseMessageKey)), status, response } };
}

/** What a request that threw has to say. */
export function errorToOutcome(endpoint: ApiEndpoint, error: unknown): Outcome {
  const response = getField(error, "response");
  const isTransportError = isAxiosError(error);
  const errorText = (!isTransportError && toText(getField(error, "message"))) || ""; // the transport's words are not for readers
  if (isPlainObject(response)) {
    const failure = toFailure(endpoint, { status: 0, ...response });
    return { failure: { ...failure, message: failure.message || errorText } };
  }
  return {
    failure: {
      message: errorText,
      errorData: {},
      isNetworkError: isTransportError || getField(error, "isHttpError") === true,
    },
  };
}
