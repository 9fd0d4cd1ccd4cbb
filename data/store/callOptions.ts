import type { AxiosInstance, AxiosRequestConfig } from "axios";

import type { EndpointKey, ParamsOf, PayloadOf } from "../endpoints";
import type { Dashboard } from "./dashboard";
import type { ReducerTask } from "./mergeTask";
import type { HttpResponse, Failure, Success } from "./outcome";
import type { Filter } from "./slice";

type EndpointKeys = EndpointKey | readonly EndpointKey[];

/** A task for slices that the callback names. */
export interface TargetedTask {
  task: ReducerTask;
  filter?: Filter;
  updateDataReducerKey?: EndpointKeys;
}

/** `task` takes the place of the call's own; `tasks` come on top of it. */
export type ReturnedTasks = TargetedTask | { tasks: readonly TargetedTask[] };
type CallbackResult = ReturnedTasks | void | undefined | null;

interface CallCallbacks<Payload = unknown> {
  successCallback?(success: Success<Payload>): CallbackResult;
  errorCallback?(failure: Failure): CallbackResult;
  /** After either of them. */
  finalCallback?(): void;
  /** A newer call or a cancel has stopped this one: no other callback follows. */
  cancelledCallback?(): void;
  /** Returns the tree with what the answer changes elsewhere. */
  updateStateCallback?(change: { state: Dashboard; data: Payload }): Partial<Dashboard>;
  /** Before each further cycle: its body, nothing to repeat the last one, or false to leave this cycle out. */
  pollingCallback?(cycle: { count: number }): PollingResult | Promise<PollingResult>;
}
type PollingResult = { payload?: unknown } | false | void | undefined | null;

interface CallRequest {
  query?: Readonly<Record<string, unknown>>;
  payload?: unknown;
  httpConfig?: AxiosRequestConfig;
  httpClient?: AxiosInstance;
  polling?: boolean;
  /** Milliseconds between two cycles. */
  delay?: number;
  delayFunction?(milliseconds: number): Promise<unknown>;
  pollingCount?: number;
  callAfterDelay?: boolean;
  /** Gives the answer in place of a request. */
  asyncFunction?(...params: never[]): Promise<HttpResponse>;
  asyncFunctionParams?: readonly unknown[];
  cancelKey?: string;
  dontUpdateReducerOnError?: boolean;
}

interface CallSettings<Payload = unknown> {
  task?: ReducerTask;
  /** The call works on the record that the slice holds for this value. */
  filter?: Filter;
  updateDataReducerKey?: EndpointKeys;
  dontUpdateReducer?: boolean;
  dontUpdateReducerOnCall?: boolean;
  dontUpdateReducerOnError?: boolean;
  clearDataOnStart?: boolean;
  callback?: CallCallbacks<Payload>;
}

/** What a call of a key may ask for, and must: the parameters that its address is built from. */
export type ApiCallOptions<Key extends EndpointKey = EndpointKey> = CallSettings<PayloadOf<Key>> &
  (ParamsOf<Key> extends undefined ? { request?: CallRequest } : { request: CallRequest & { params: ParamsOf<Key> } });

/** The options as the code that serves all keys sees them. */
export interface AnyCallOptions extends CallSettings {
  request?: CallRequest & { params?: unknown };
}
