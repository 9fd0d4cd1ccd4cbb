import { getEndpoint, personalEndpointKeys, type EndpointKey } from "../endpoints";
import { reportProblem } from "../reportProblem";
import type { StoreUpdate, AnyCallOptions, StoreUpdates } from "./callOptions";
import { emptyCart } from "./dashboard";
import { mergePayload } from "./mergePayload";
import { toOutcome, errorToOutcome, type Failure, type Outcome, type Success } from "./outcome";
import { sendRequest } from "./sendRequest";
import { toEntryPath, readSlice, type EndpointSlice, type EntryKey } from "./slice";
import { changeStoreState, changeEndpointSlice, clearSlices, getStoreState } from "./storeState";
import { switchUserIfNeeded } from "./switchUserIfNeeded";

/** Location of data in the store: the slice of an endpoint, or one entry of the slice, e.g. a single story. */
interface SliceLocation {
  key: EndpointKey;
  /** Keys that lead to the entry in the slice's data. Empty for the whole slice. */
  entryPath: readonly string[];
}

/** A call to an endpoint. Sends one request or, with the option `polling`, several. */
interface Call extends SliceLocation {
  options: AnyCallOptions;
  /** While true, this call keeps the `loader` of its slice or entry on. */
  showsLoader: boolean;
  abortController: AbortController;
  /** Restores the data that `clearDataOnStart` has cleared. */
  restoreData?: () => void;
}

const activeCalls = new Set<Call>();

const isCancelled = (call: Call) => call.abortController.signal.aborted;
const isSamePath = (firstPath: readonly string[], secondPath: readonly string[]) =>
  JSON.stringify(firstPath) === JSON.stringify(secondPath);

const changeSliceAt = ({ key, entryPath }: SliceLocation, change: (slice: EndpointSlice) => EndpointSlice) =>
  changeEndpointSlice(key, entryPath, change);

function updateLoader({ key, entryPath }: SliceLocation) {
  const loader = [...activeCalls].some(
    (call) => call.showsLoader && call.key === key && isSamePath(call.entryPath, entryPath),
  );
  changeEndpointSlice(key, entryPath, (slice) => ({ ...slice, loader }));
}

function cancelCall(call: Call) {
  call.abortController.abort();
  activeCalls.delete(call);
  if (call.showsLoader) updateLoader(call);
  runCallback(() => call.options.callback?.cancelledCallback?.());
}

/** Callbacks may throw; that must not leave the loader on or stop polling. */
function runCallback<Result>(callback: () => Result): Result | undefined {
  try {
    return callback();
  } catch (error) {
    reportProblem(error);
  }
}

const runAsyncCallback = <Result>(callback: () => Result | Promise<Result>) =>
  Promise.resolve().then(callback).catch(reportProblem);

/**
 * Returns the slices that a store update changes. `update` may name them, and so may the options of the call. By
 * default, this is the slice of the called endpoint.
 */
function getLocationsToUpdate({ key, options }: Call, update?: StoreUpdate): readonly SliceLocation[] {
  const keys = [update?.updateDataReducerKey ?? options.updateDataReducerKey ?? key].flat();
  const entryPath = toEntryPath(update?.filter ?? options.filter);
  return keys.map((keyToUpdate) => ({ key: keyToUpdate, entryPath }));
}

/** Remembers the data at these locations. Returns a function that restores it. */
function snapshotData(locations: readonly SliceLocation[]) {
  const snapshots = locations.map(({ key, entryPath }) => readSlice(getStoreState()[key], entryPath));
  return () =>
    locations.forEach((location, index) => {
      const { data, infiniteEnd, isInfiniteEnd } = snapshots[index] ?? {};
      changeSliceAt(location, (slice) => ({ ...slice, data, infiniteEnd, isInfiniteEnd }));
    });
}

/** Makes changes to the store, e.g. those that a callback of the call has returned. */
function applyUpdates(call: Call, updates: StoreUpdates | void | null, responseData: unknown) {
  if (!updates) return;
  for (const update of "tasks" in updates ? updates.tasks : [updates])
    for (const location of getLocationsToUpdate(call, update))
      changeSliceAt(location, (slice) => mergePayload(slice, update.task, responseData));
}

function handleSuccess(call: Call, success: Success) {
  const { callback = {}, dontUpdateReducer, task } = call.options;
  const { data } = success.data;
  const locations = getLocationsToUpdate(call);
  const rollBack = snapshotData(locations);
  if (!dontUpdateReducer) {
    const metadata = { lastUpdated: Date.now(), initialState: false };
    for (const location of locations)
      runCallback(() => changeSliceAt(location, (slice) => ({ ...mergePayload(slice, task, data), ...metadata })));
  }

  runCallback(() => {
    const changes = callback.updateStateCallback?.({ state: getStoreState(), data });
    if (changes) changeStoreState((storeState) => ({ ...storeState, ...changes }));
  });
  const returnedUpdates = runCallback(() => callback.successCallback?.(success));
  // A single returned update replaces the change that the call has just made to the store, so undo that change.
  if (returnedUpdates && "task" in returnedUpdates) rollBack();
  runCallback(() => applyUpdates(call, returnedUpdates, data));
}

function handleFailure(call: Call, failure: Failure) {
  const { callback, request, dontUpdateReducerOnError = request?.dontUpdateReducerOnError } = call.options;
  if (dontUpdateReducerOnError) call.restoreData?.();
  runCallback(() => applyUpdates(call, callback?.errorCallback?.(failure), undefined));
}

/**
 * Updates the store with the result of a request and runs the call's callbacks. While polling, runs after each
 * response.
 */
function handleOutcome(call: Call, { success, failure }: Outcome) {
  if (call.showsLoader) {
    call.showsLoader = false;
    updateLoader(call);
  }
  const failedWith = failure && (failure.response?.status ?? 0);
  changeSliceAt(call, (slice) => ({ ...slice, initialState: false, failedWith }));
  if (success) handleSuccess(call, success);
  else handleFailure(call, failure);
  runCallback(() => call.options.callback?.finalCallback?.());
}

async function fetchOutcome(call: Call, requestBody: unknown): Promise<Outcome> {
  const endpoint = getEndpoint(call.key);
  try {
    const response = await sendRequest(call.key, call.options.request ?? {}, requestBody, call.abortController.signal);
    const outcome = toOutcome(endpoint, response);
    if (endpoint.returnsUser && outcome.success && (await switchUserIfNeeded(outcome.success.data.data)))
      clearPreviousUser(call);
    return outcome;
  } catch (error) {
    return errorToOutcome(endpoint, error);
  }
}

/** Clears the previous user's data and cancels their pending requests. */
function clearPreviousUser(currentCall: Call) {
  for (const call of activeCalls) if (call !== currentCall && personalEndpointKeys.includes(call.key)) cancelCall(call);
  clearSlices(personalEndpointKeys);
  changeStoreState((storeState) => ({ ...storeState, ...emptyCart }));
}

const wait = (milliseconds: number) => new Promise<unknown>((resolve) => setTimeout(resolve, milliseconds));

async function runCall(call: Call) {
  const { request = {}, callback } = call.options;
  const { polling, delay, delayFunction = wait, pollingCount = Infinity } = request;
  const waitForDelay = () => runAsyncCallback(() => delayFunction(delay ?? 0));
  const maxRequestCount = polling && delay ? pollingCount : 1;
  let { payload } = request;

  if (request.callAfterDelay) await waitForDelay();
  for (let count = 1; !isCancelled(call); count++) {
    const outcome = await fetchOutcome(call, payload);
    if (isCancelled(call)) return;
    // Remove the call before its callbacks run: they may start a new call, which would cancel this one.
    if (count >= maxRequestCount) activeCalls.delete(call);
    handleOutcome(call, outcome);
    if (count >= maxRequestCount) return;

    let pollingResult;
    do {
      await waitForDelay();
      if (isCancelled(call)) return;
      pollingResult = await runAsyncCallback(() => callback?.pollingCallback?.({ count }));
    } while (pollingResult === false);
    payload = pollingResult?.payload ?? payload;
  }
}

export function startCall(key: EndpointKey, options: AnyCallOptions = {}) {
  const { effect } = getEndpoint(key);
  const entryPath = toEntryPath(options.filter);
  // Cancel earlier calls of this endpoint, unless its `effect` lets them complete.
  for (const activeCall of activeCalls) {
    if (activeCall.key !== key || effect === "every") continue;
    if (effect !== "filter" || isSamePath(activeCall.entryPath, entryPath)) cancelCall(activeCall);
  }

  const call: Call = {
    key,
    entryPath,
    options,
    showsLoader: !options.dontUpdateReducerOnCall,
    abortController: new AbortController(),
  };
  activeCalls.add(call);
  if (call.showsLoader) {
    updateLoader(call);
    if (options.clearDataOnStart || options.task?.clearDataOnStart) {
      const locations = getLocationsToUpdate(call);
      call.restoreData = snapshotData(locations);
      for (const location of locations)
        changeSliceAt(location, (slice) => ({ ...slice, data: undefined, infiniteEnd: false }));
    }
  }
  void runCall(call);
}

/**
 * The `filter` options of the calls to cancel. A filter can be an array itself, e.g. `["stories", "7"]`. If it is the
 * only one, pass it as `["stories", "7"]` or `[["stories", "7"]]`.
 */
export type FiltersToCancel = readonly (EntryKey | readonly EntryKey[])[];

export function cancelCalls(key: EndpointKey, filters?: FiltersToCancel, cancelKey?: string) {
  const isMatching = ({ entryPath, options }: Call) => {
    const matchesFilter =
      !filters || [filters.flat(), ...filters].some((filter) => isSamePath(toEntryPath(filter), entryPath));
    return matchesFilter && (cancelKey === undefined || options.request?.cancelKey === cancelKey);
  };
  for (const call of activeCalls) if (call.key === key && isMatching(call)) cancelCall(call);
}

/** Changes the store without sending a request. `key` is the endpoint whose slice changes by default. */
export function applyStoreUpdates(key: EndpointKey, updates: StoreUpdates) {
  applyUpdates(
    { key, entryPath: [], options: {}, showsLoader: false, abortController: new AbortController() },
    updates,
    undefined,
  );
}
