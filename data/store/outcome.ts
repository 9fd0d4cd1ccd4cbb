import { isAxiosError } from "axios";

import type { ApiEndpoint } from "../endpoints/endpoint";
import { getIn, isFields, own, type Fields } from "./fields";

/** What a service answered. */
export interface Answer {
  status: number;
  statusText?: string;
  headers?: unknown;
  data?: unknown;
}

export interface Success<Payload = unknown> {
  /** The whole body, with the payload as its `data`. */
  data: Fields & { data: Payload };
  message?: string;
  status: number;
  response: Answer;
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
const isPage = (body: unknown) => typeof body === "string" && body.trimStart().startsWith("<");
const UNAVAILABLE = 503;

const text = (value: unknown) => (typeof value === "string" && value ? value : undefined);

function failureOf(endpoint: ApiEndpoint, { status, statusText, data }: Answer): Failure {
  const { errorMessageKey, errorDataKey } = endpoint;
  const names = new Set([errorMessageKey ?? "message", "message", "error"]);
  const [message = "", errorMessage] = [...names]
    .map((name) => text(own(data, name)) ?? text(getIn(data, [name, "message"])))
    .filter((said) => said !== undefined);
  return {
    message,
    errorMessage,
    errorData: (errorDataKey ? own(data, errorDataKey) : data) ?? {},
    errors: own(data, "errors"),
    response: { status, statusText, data },
    isNetworkError: false,
  };
}

/** A service says by the HTTP status how a call went, and some say it in the body as well. */
export function outcomeOf(endpoint: ApiEndpoint, answer: Answer): Outcome {
  const { responseStatusCodeKey, responseStatusCode, responseDataKey, responseMessageKey = "message" } = endpoint;
  const { status, data: body } = answer;
  const isAnswered = status >= 200 && status <= 299;
  if (isAnswered && responseDataKey && isPage(body)) return { failure: failureOf(endpoint, { status: UNAVAILABLE }) };
  const isRefused = responseStatusCodeKey && !responseStatusCode?.includes(Number(own(body, responseStatusCodeKey)));
  if (!isAnswered || isRefused) return { failure: failureOf(endpoint, answer) };

  const payload = responseDataKey ? own(body, responseDataKey) : body;
  const data = { ...(isFields(body) && body), data: payload };
  return { success: { data, message: text(own(body, responseMessageKey)), status, response: answer } };
}

/** What a request that threw has to say. */
export function outcomeOfError(endpoint: ApiEndpoint, error: unknown): Outcome {
  const answer = own(error, "response");
  const isTransport = isAxiosError(error);
  const said = (!isTransport && text(own(error, "message"))) || ""; // the transport's words are not for readers
  if (isFields(answer)) {
    const failure = failureOf(endpoint, { status: 0, ...answer });
    return { failure: { ...failure, message: failure.message || said } };
  }
  return {
    failure: {
      message: said,
      errorData: {},
      isNetworkError: isTransport || own(error, "isHttpError") === true,
    },
  };
}
