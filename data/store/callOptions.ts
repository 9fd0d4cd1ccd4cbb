import type { AxiosInstance, AxiosRequestConfig } from "axios";

import type { EndpointKey, ParamsOf, ResponseDataOf } from "../endpoints";
import type { Dashboard } from "./dashboard";
import type { ReducerTask } from "./mergePayload";
import type { HttpResponse, Failure, Success } from "./outcome";
import type { EntryFilter } from "./slice";

type EndpointKeys = EndpointKey | readonly EndpointKey[];

/**
 * A change to the store, and the slices to which it applies. By default, those are the slices that the call changes.
 */
export interface StoreUpdate {
  task: ReducerTask;
  filter?: EntryFilter;
  /** Endpoints whose slices the task changes. */
  updateDataReducerKey?: EndpointKeys;
}

/**
 * Changes to the store that a callback returns. A single task replaces the `task` in the call's options. Several
 * `tasks` are applied in addition to that `task`.
 */
export type StoreUpdates = StoreUpdate | { tasks: readonly StoreUpdate[] };
type CallbackResult = StoreUpdates | void | undefined | null;

interface CallCallbacks<ResponseData = unknown> {
  successCallback?(success: Success<ResponseData>): CallbackResult;
  errorCallback?(failure: Failure): CallbackResult;
  /** Called after `successCallback` or `errorCallback`. */
  finalCallback?(): void;
  /** Called when this call is cancelled, e.g. by a newer call. No other callback is called after it. */
  cancelledCallback?(): void;
  /** Returns fields to change in the state of the store, besides the endpoint's own slice. */
  updateStateCallback?(change: { state: Dashboard; data: ResponseData }): Partial<Dashboard>;
  /**
   * Called before each repeated request while polling. `count` is the number of requests so far. Returns a new request
   * body, or false to skip this request.
   */
  pollingCallback?(requests: { count: number }): PollingResult | Promise<PollingResult>;
}
type PollingResult = { payload?: unknown } | false | void | undefined | null;

interface CallRequest {
  query?: Readonly<Record<string, unknown>>;
  /** Request body. */
  payload?: unknown;
  httpConfig?: AxiosRequestConfig;
  httpClient?: AxiosInstance;
  polling?: boolean;
  /** Milliseconds between requests while polling. */
  delay?: number;
  /** Replaces the timer that waits for `delay`. */
  delayFunction?(milliseconds: number): Promise<unknown>;
  /** Maximum number of requests while polling. */
  pollingCount?: number;
  /** Also waits for `delay` before the first request. */
  callAfterDelay?: boolean;
  /** Called instead of sending a request. Resolves to the response. */
  asyncFunction?(...params: never[]): Promise<HttpResponse>;
  asyncFunctionParams?: readonly unknown[];
  /** Allows `_CANCEL` to cancel only the calls with this key. */
  cancelKey?: string;
  /** Same as `dontUpdateReducerOnError` in `CallSettings`. If both are set, this one is ignored. */
  dontUpdateReducerOnError?: boolean;
}

interface CallSettings<ResponseData = unknown> {
  task?: ReducerTask;
  /** Stores the response in a record of the slice, e.g. under the id of a story, instead of in the slice itself. */
  filter?: EntryFilter;
  /** Endpoints whose slices store the response. Defaults to the called endpoint. */
  updateDataReducerKey?: EndpointKeys;
  /** Doesn't store the response. */
  dontUpdateReducer?: boolean;
  /** Doesn't set `loader` or clear data while the request is pending. */
  dontUpdateReducerOnCall?: boolean;
  /** If the request fails, restores the data that `clearDataOnStart` has cleared. */
  dontUpdateReducerOnError?: boolean;
  clearDataOnStart?: boolean;
  callback?: CallCallbacks<ResponseData>;
}

/** Options of a call. `params` is required where the endpoint's URL needs them. */
export type ApiCallOptions<Key extends EndpointKey = EndpointKey> = CallSettings<ResponseDataOf<Key>> &
  (ParamsOf<Key> extends undefined ? { request?: CallRequest } : { request: CallRequest & { params: ParamsOf<Key> } });

/** Options of a call to any endpoint. */
export interface AnyCallOptions extends CallSettings {
  request?: CallRequest & { params?: unknown };
}
