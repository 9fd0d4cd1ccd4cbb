import type { AxiosInstance, AxiosRequestConfig } from "axios";

import type { EndpointKey, ParamsOf, ResponseDataOf } from "../endpoints";
import type { ReducerTask } from "./applyReducerTask";
import type { Dashboard } from "./dashboard";
import type { HttpResponse, Failure, Success } from "./outcome";
import type { KeysInData } from "./slice";

type EndpointKeys = EndpointKey | readonly EndpointKey[];

/** A change to the store. Without `filter` and `updateDataReducerKey`, it changes the same slices as the call. */
export interface StoreUpdate {
  /** Reducer task: describes how the data in the store changes. */
  task: ReducerTask;
  /** The ID of the item to change, e.g. of a story, if the endpoint has a separate slice for each item. */
  filter?: KeysInData;
  /** Keys of the endpoints whose data in the store the update changes. */
  updateDataReducerKey?: EndpointKeys;
}

/**
 * Changes to the store that a callback returns. A single update from `successCallback` replaces the change that the
 * call itself makes to the store.
 */
export type StoreUpdates =
  | StoreUpdate
  | {
      /** Changes to make in addition to the change that the call itself makes to the store. */
      tasks: readonly StoreUpdate[];
    };
type CallbackResult = StoreUpdates | void | undefined | null;

interface CallCallbacks<ResponseData = unknown> {
  successCallback?(success: Success<ResponseData>): CallbackResult;
  errorCallback?(failure: Failure): CallbackResult;
  /** Called after every completed request, whether it succeeded or failed. Runs after the two callbacks above. */
  finalCallback?(): void;
  /** Called when this call is cancelled, e.g. by a newer call. No other callback is called after it. */
  cancelledCallback?(): void;
  /** Returns fields to change in the state of the store, besides the endpoint's own slice. */
  updateStateCallback?(change: { state: Dashboard; data: ResponseData }): Partial<Dashboard>;
  /**
   * Called before each repeated request while polling. `count` is the number of requests so far. Returns a new request
   * body, or false to skip this request.
   */
  pollingCallback?(requests: { count: number }): NextPollingRequest | Promise<NextPollingRequest>;
}
/** `payload` is the body of the next request. False skips the request. */
type NextPollingRequest = { payload?: unknown } | false | void | undefined | null;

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
  /** Called instead of sending an HTTP request. Resolves to the response. */
  asyncFunction?(...params: never[]): Promise<HttpResponse>;
  /** Arguments for `asyncFunction`. */
  asyncFunctionParams?: readonly unknown[];
  /** Name for this call. Pass it to the endpoint's `…_CANCEL` action to cancel only the calls with this name. */
  cancelKey?: string;
  /** Same as the option `dontUpdateReducerOnError` of the call. If both are set, this one is ignored. */
  dontUpdateReducerOnError?: boolean;
}

interface CallSettings<ResponseData = unknown> {
  /** Reducer task: describes how the response changes the data in the store. By default, its fields are merged. */
  task?: ReducerTask;
  /** ID of the requested item, e.g. of a story. The store then keeps a separate response for each ID. */
  filter?: KeysInData;
  /** Keys of the endpoints whose data in the store the response changes. Defaults to the called endpoint. */
  updateDataReducerKey?: EndpointKeys;
  /** If true, the response isn't saved in the store. */
  dontUpdateReducer?: boolean;
  /** Leaves the store unchanged when the call starts: doesn't set `loader` and doesn't clear data. */
  dontUpdateReducerOnCall?: boolean;
  /** Keeps the old data if the request fails: restores the data that `clearDataOnStart` has cleared. */
  dontUpdateReducerOnError?: boolean;
  /** Clears the data in the store when the call starts, instead of showing it until the response arrives. */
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
