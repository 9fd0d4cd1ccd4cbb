import { getEndpoint, personalEndpointKeys, type EndpointKey } from "../endpoints";
import { reportProblem } from "../reportProblem";
import type { TargetedTask, AnyCallOptions, ReturnedTasks } from "./callOptions";
import { emptyCart } from "./dashboard";
import { changeDashboard, changeEndpointSlice, clearSlices, getDashboard } from "./dashboardState";
import { mergeTask } from "./mergeTask";
import { toOutcome, errorToOutcome, type Failure, type Outcome, type Success } from "./outcome";
import { send } from "./send";
import { toFilterPath, readSlice, type EndpointSlice, type FilterValue } from "./slice";
import { switchUserIfNeeded } from "./switchUserIfNeeded";

/** A slice, or the record that it holds for a filter. */
interface SliceTarget {
  key: EndpointKey;
  path: readonly string[];
}

interface Call extends SliceTarget {
  options: AnyCallOptions;
  /** It keeps its slice's loader up. */
  showsLoader: boolean;
  abortController: AbortController;
  /** Gives back what the start of the call has cleared. */
  restoreData?: () => void;
}

const activeCalls = new Set<Call>();

const isCancelled = (call: Call) => call.abortController.signal.aborted;
const isSamePath = (firstPath: readonly string[], secondPath: readonly string[]) =>
  JSON.stringify(firstPath) === JSON.stringify(secondPath);

const changeTarget = ({ key, path }: SliceTarget, change: (slice: EndpointSlice) => EndpointSlice) =>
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

/** What callers hand in may throw: that must leave neither a loader on nor a poll dead. */
function runCallback<Result>(callback: () => Result): Result | undefined {
  try {
    return callback();
  } catch (error) {
    reportProblem(error);
  }
}

const runAsyncCallback = <Result>(callback: () => Result | Promise<Result>) =>
  Promise.resolve().then(callback).catch(reportProblem);

/** Where a task lands: what it names itself, else what its call names, else the call's own slice. */
function getTargets({ key, options }: Call, targeted?: TargetedTask): readonly SliceTarget[] {
  const keys = targeted?.updateDataReducerKey ?? options.updateDataReducerKey ?? key;
  const path = toFilterPath(targeted?.filter ?? options.filter);
  return [keys].flat().map((slot) => ({ key: slot, path }));
}

/** A way back to the data that the places hold now. */
function snapshotData(targets: readonly SliceTarget[]) {
  const snapshots = targets.map(({ key, path }) => readSlice(getDashboard()[key], path));
  return () =>
    targets.forEach((target, index) => {
      const { data, infiniteEnd, isInfiniteEnd } = snapshots[index] ?? {};
      changeTarget(target, (slice) => ({ ...slice, data, infiniteEnd, isInfiniteEnd }));
    });
}

function applyReturned(call: Call, returned: ReturnedTasks | void | null, payload: unknown) {
  if (!returned) return;
  for (const targeted of "tasks" in returned ? returned.tasks : [returned])
    for (const target of getTargets(call, targeted))
      changeTarget(target, (slice) => mergeTask(slice, targeted.task, payload));
}

function succeed(call: Call, success: Success) {
  const { callback = {}, dontUpdateReducer, task } = call.options;
  const { data } = success.data;
  const targets = getTargets(call);
  const rollBack = snapshotData(targets);
  if (!dontUpdateReducer) {
    const metadata = { lastUpdated: Date.now(), initialState: false };
    for (const target of targets)
      runCallback(() => changeTarget(target, (slice) => ({ ...mergeTask(slice, task, data), ...metadata })));
  }

  runCallback(() => {
    const changed = callback.updateStateCallback?.({ state: getDashboard(), data });
    if (changed) changeDashboard((dashboard) => ({ ...dashboard, ...changed }));
  });
  const returned = runCallback(() => callback.successCallback?.(success));
  if (returned && "task" in returned) rollBack(); // it has its own idea of how the payload lands
  runCallback(() => applyReturned(call, returned, data));
}

function fail(call: Call, failure: Failure) {
  const { callback, request, dontUpdateReducerOnError = request?.dontUpdateReducerOnError } = call.options;
  if (dontUpdateReducerOnError) call.restoreData?.();
  runCallback(() => applyReturned(call, callback?.errorCallback?.(failure), undefined));
}

/** One cycle has ended. */
function handleOutcome(call: Call, { success, failure }: Outcome) {
  if (call.showsLoader) {
    call.showsLoader = false;
    updateLoader(call);
  }
  const failedWith = failure && (failure.response?.status ?? 0);
  changeTarget(call, (slice) => ({ ...slice, initialState: false, failedWith }));
  if (success) succeed(call, success);
  else fail(call, failure);
  runCallback(() => call.options.callback?.finalCallback?.());
}

async function fetchOutcome(call: Call, payload: unknown): Promise<Outcome> {
  const endpoint = getEndpoint(call.key);
  try {
    const response = await send(call.key, call.options.request ?? {}, payload, call.abortController.signal);
    const outcome = toOutcome(endpoint, response);
    if (endpoint.returnsUser && outcome.success && (await switchUserIfNeeded(outcome.success.data.data)))
      clearPreviousUser(call);
    return outcome;
  } catch (error) {
    return errorToOutcome(endpoint, error);
  }
}

/** Nobody sees what the phone's last reader left, nor what is still on its way for them. */
function clearPreviousUser(current: Call) {
  for (const call of activeCalls) if (call !== current && personalEndpointKeys.includes(call.key)) cancelCall(call);
  clearSlices(personalEndpointKeys);
  changeDashboard((dashboard) => ({ ...dashboard, ...emptyCart }));
}

const wait = (milliseconds: number) => new Promise<unknown>((resolve) => setTimeout(resolve, milliseconds));

async function runCall(call: Call) {
  const { request = {}, callback } = call.options;
  const { polling, delay, delayFunction = wait, pollingCount = Infinity } = request;
  const waitForNextCycle = () => runAsyncCallback(() => delayFunction(delay ?? 0));
  const cycles = polling && delay ? pollingCount : 1;
  let { payload } = request;

  if (request.callAfterDelay) await waitForNextCycle();
  for (let count = 1; !isCancelled(call); count++) {
    const outcome = await fetchOutcome(call, payload);
    if (isCancelled(call)) return;
    // Ended before its callbacks run: a new call that they start takes nothing from this one.
    if (count >= cycles) activeCalls.delete(call);
    handleOutcome(call, outcome);
    if (count >= cycles) return;

    let next;
    do {
      await waitForNextCycle();
      if (isCancelled(call)) return;
      next = await runAsyncCallback(() => callback?.pollingCallback?.({ count }));
    } while (next === false);
    payload = next?.payload ?? payload;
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
        changeTarget(target, (slice) => ({ ...slice, data: undefined, infiniteEnd: false }));
    }
  }
  void runCall(call);
}

/** Values, or lists of them where slices are filed under two. */
export type CancelledFilters = readonly (FilterValue | readonly FilterValue[])[];

export function cancelCalls(key: EndpointKey, filters?: CancelledFilters, cancelKey?: string) {
  const isMatching = ({ path, options }: Call) => {
    const matchesFilter =
      !filters || [filters.flat(), ...filters].some((filter) => isSamePath(toFilterPath(filter), path));
    return matchesFilter && (cancelKey === undefined || options.request?.cancelKey === cancelKey);
  };
  for (const call of activeCalls) if (call.key === key && isMatching(call)) cancelCall(call);
}

/** Applies tasks as if a call of the key had succeeded. */
export function applyTasks(key: EndpointKey, returned: ReturnedTasks) {
  applyReturned(
    { key, path: [], options: {}, showsLoader: false, abortController: new AbortController() },
    returned,
    undefined,
  );
}
