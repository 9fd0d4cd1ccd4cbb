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

/** An endpoint's slice, or a record in it. */
interface SliceLocation {
  key: EndpointKey;
  entryPath: readonly string[];
}

/** A call to an endpoint: one request or, while polling, several. */
interface Call extends SliceLocation {
  options: AnyCallOptions;
  /** While this is true, the slice's `loader` is also true. */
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
 * Returns the slices that a task changes. They are set in the task or else in the options of the call. The default is
 * the slice of the called endpoint.
 */
function getLocationsToUpdate({ key, options }: Call, targetedTask?: StoreUpdate): readonly SliceLocation[] {
  const keys = [targetedTask?.updateDataReducerKey ?? options.updateDataReducerKey ?? key].flat();
  const entryPath = toEntryPath(targetedTask?.filter ?? options.filter);
  return keys.map((keyToUpdate) => ({ key: keyToUpdate, entryPath }));
}

/** Saves the current data of the targets, and returns a function that restores it. */
function snapshotData(locations: readonly SliceLocation[]) {
  const snapshots = locations.map(({ key, entryPath }) => readSlice(getStoreState()[key], entryPath));
  return () =>
    locations.forEach((target, index) => {
      const { data, infiniteEnd, isInfiniteEnd } = snapshots[index] ?? {};
      changeSliceAt(target, (slice) => ({ ...slice, data, infiniteEnd, isInfiniteEnd }));
    });
}

function updateSlices(call: Call, returnedTasks: StoreUpdates | void | null, payload: unknown) {
  if (!returnedTasks) return;
  for (const targetedTask of "tasks" in returnedTasks ? returnedTasks.tasks : [returnedTasks])
    for (const target of getLocationsToUpdate(call, targetedTask))
      changeSliceAt(target, (slice) => mergePayload(slice, targetedTask.task, payload));
}

function handleSuccess(call: Call, success: Success) {
  const { callback = {}, dontUpdateReducer, task } = call.options;
  const { data } = success.data;
  const targets = getLocationsToUpdate(call);
  const rollBack = snapshotData(targets);
  if (!dontUpdateReducer) {
    const metadata = { lastUpdated: Date.now(), initialState: false };
    for (const target of targets)
      runCallback(() => changeSliceAt(target, (slice) => ({ ...mergePayload(slice, task, data), ...metadata })));
  }

  runCallback(() => {
    const changes = callback.updateStateCallback?.({ state: getStoreState(), data });
    if (changes) changeStoreState((storeState) => ({ ...storeState, ...changes }));
  });
  const returnedTasks = runCallback(() => callback.successCallback?.(success));
  if (returnedTasks && "task" in returnedTasks) rollBack(); // the returned task replaces the call's task
  runCallback(() => updateSlices(call, returnedTasks, data));
}

function handleFailure(call: Call, failure: Failure) {
  const { callback, request, dontUpdateReducerOnError = request?.dontUpdateReducerOnError } = call.options;
  if (dontUpdateReducerOnError) call.restoreData?.();
  runCallback(() => updateSlices(call, callback?.errorCallback?.(failure), undefined));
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

async function fetchOutcome(call: Call, payload: unknown): Promise<Outcome> {
  const endpoint = getEndpoint(call.key);
  try {
    const response = await sendRequest(call.key, call.options.request ?? {}, payload, call.abortController.signal);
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
  const requestCount = polling && delay ? pollingCount : 1;
  let { payload } = request;

  if (request.callAfterDelay) await waitForDelay();
  for (let count = 1; !isCancelled(call); count++) {
    const outcome = await fetchOutcome(call, payload);
    if (isCancelled(call)) return;
    // Remove the call before its callbacks run: they may start a new call, which would cancel this one.
    if (count >= requestCount) activeCalls.delete(call);
    handleOutcome(call, outcome);
    if (count >= requestCount) return;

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
      const targets = getLocationsToUpdate(call);
      call.restoreData = snapshotData(targets);
      for (const target of targets)
        changeSliceAt(target, (slice) => ({ ...slice, data: undefined, infiniteEnd: false }));
    }
  }
  void runCall(call);
}

/**
 * Filters of the calls to cancel. If there is only one filter and it is a path, the outer array may be left out:
 * `["stories", "7"]` instead of `[["stories", "7"]]`.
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

/** Changes the store as the tasks describe, without sending a request. */
export function applyStoreUpdates(key: EndpointKey, tasks: StoreUpdates) {
  updateSlices(
    { key, entryPath: [], options: {}, showsLoader: false, abortController: new AbortController() },
    tasks,
    undefined,
  );
}
