import { getEndpoint, personalEndpointKeys, type EndpointKey } from "../endpoints";
import { reportProblem } from "../reportProblem";
import type { TargetedTask, AnyCallOptions, ReturnedTasks } from "./callOptions";
import { emptyCart } from "./dashboard";
import { mergePayload } from "./mergePayload";
import { toOutcome, errorToOutcome, type Failure, type Outcome, type Success } from "./outcome";
import { sendRequest } from "./sendRequest";
import { toFilterPath, readSlice, type EndpointSlice, type FilterValue } from "./slice";
import { changeStoreState, changeEndpointSlice, clearSlices, getStoreState } from "./storeState";
import { switchUserIfNeeded } from "./switchUserIfNeeded";

/** An endpoint's slice, or a record in it. */
interface SliceTarget {
  key: EndpointKey;
  path: readonly string[];
}

/** A call to an endpoint: one request or, while polling, several. */
interface Call extends SliceTarget {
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

const changeTargetSlice = ({ key, path }: SliceTarget, change: (slice: EndpointSlice) => EndpointSlice) =>
  changeEndpointSlice(key, path, change);

function updateLoader({ key, path }: SliceTarget) {
  const loader = [...activeCalls].some((call) => call.showsLoader && call.key === key && isSamePath(call.path, path));
  changeEndpointSlice(key, path, (slice) => ({ ...slice, loader }));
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
function getTargets({ key, options }: Call, targetedTask?: TargetedTask): readonly SliceTarget[] {
  const keys = [targetedTask?.updateDataReducerKey ?? options.updateDataReducerKey ?? key].flat();
  const path = toFilterPath(targetedTask?.filter ?? options.filter);
  return keys.map((targetKey) => ({ key: targetKey, path }));
}

/** Saves the current data of the targets, and returns a function that restores it. */
function snapshotData(targets: readonly SliceTarget[]) {
  const snapshots = targets.map(({ key, path }) => readSlice(getStoreState()[key], path));
  return () =>
    targets.forEach((target, index) => {
      const { data, infiniteEnd, isInfiniteEnd } = snapshots[index] ?? {};
      changeTargetSlice(target, (slice) => ({ ...slice, data, infiniteEnd, isInfiniteEnd }));
    });
}

function applyReturnedTasks(call: Call, returnedTasks: ReturnedTasks | void | null, payload: unknown) {
  if (!returnedTasks) return;
  for (const targetedTask of "tasks" in returnedTasks ? returnedTasks.tasks : [returnedTasks])
    for (const target of getTargets(call, targetedTask))
      changeTargetSlice(target, (slice) => mergePayload(slice, targetedTask.task, payload));
}

function handleSuccess(call: Call, success: Success) {
  const { callback = {}, dontUpdateReducer, task } = call.options;
  const { data } = success.data;
  const targets = getTargets(call);
  const rollBack = snapshotData(targets);
  if (!dontUpdateReducer) {
    const metadata = { lastUpdated: Date.now(), initialState: false };
    for (const target of targets)
      runCallback(() => changeTargetSlice(target, (slice) => ({ ...mergePayload(slice, task, data), ...metadata })));
  }

  runCallback(() => {
    const changes = callback.updateStateCallback?.({ state: getStoreState(), data });
    if (changes) changeStoreState((storeState) => ({ ...storeState, ...changes }));
  });
  const returnedTasks = runCallback(() => callback.successCallback?.(success));
  if (returnedTasks && "task" in returnedTasks) rollBack(); // the returned task replaces the call's task
  runCallback(() => applyReturnedTasks(call, returnedTasks, data));
}

function handleFailure(call: Call, failure: Failure) {
  const { callback, request, dontUpdateReducerOnError = request?.dontUpdateReducerOnError } = call.options;
  if (dontUpdateReducerOnError) call.restoreData?.();
  runCallback(() => applyReturnedTasks(call, callback?.errorCallback?.(failure), undefined));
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
  changeTargetSlice(call, (slice) => ({ ...slice, initialState: false, failedWith }));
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
  const path = toFilterPath(options.filter);
  for (const activeCall of activeCalls) {
    if (activeCall.key !== key || effect === "every") continue;
    if (effect !== "filter" || isSamePath(activeCall.path, path)) cancelCall(activeCall);
  }

  const call: Call = {
    key,
    path,
    options,
    showsLoader: !options.dontUpdateReducerOnCall,
    abortController: new AbortController(),
  };
  activeCalls.add(call);
  if (call.showsLoader) {
    updateLoader(call);
    if (options.clearDataOnStart || options.task?.clearDataOnStart) {
      const targets = getTargets(call);
      call.restoreData = snapshotData(targets);
      for (const target of targets)
        changeTargetSlice(target, (slice) => ({ ...slice, data: undefined, infiniteEnd: false }));
    }
  }
  void runCall(call);
}

/**
 * Filters of the calls to cancel. If there is only one filter and it is a path, the outer array may be left out:
 * `["stories", "7"]` instead of `[["stories", "7"]]`.
 */
export type CancelledFilters = readonly (FilterValue | readonly FilterValue[])[];

export function cancelCalls(key: EndpointKey, filters?: CancelledFilters, cancelKey?: string) {
  const isMatching = ({ path, options }: Call) => {
    const matchesFilter =
      !filters || [filters.flat(), ...filters].some((filter) => isSamePath(toFilterPath(filter), path));
    return matchesFilter && (cancelKey === undefined || options.request?.cancelKey === cancelKey);
  };
  for (const call of activeCalls) if (call.key === key && isMatching(call)) cancelCall(call);
}

/** Changes the store as the tasks describe, without sending a request. */
export function applyTasks(key: EndpointKey, tasks: ReturnedTasks) {
  applyReturnedTasks(
    { key, path: [], options: {}, showsLoader: false, abortController: new AbortController() },
    tasks,
    undefined,
  );
}
