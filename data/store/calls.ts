import { endpointOf, personalKeys, type EndpointKey } from "../endpoints";
import { reportProblem } from "../reportProblem";
import type { AimedTask, AnyCallOptions, ReturnedTasks } from "./callOptions";
import { emptyCart } from "./dashboard";
import { mergeTask } from "./mergeTask";
import { isNextReader } from "./nextReader";
import { outcomeOf, outcomeOfError, type Failure, type Outcome, type Success } from "./outcome";
import { send } from "./send";
import { filterPath, readSlice, type EndpointSlice, type FilterValue } from "./slice";
import { changeDashboard, changeSliceOf, emptySlices, getDashboard } from "./tree";

/** A slice, or the record that it holds for a filter. */
interface Place {
  key: EndpointKey;
  path: readonly string[];
}

interface Call extends Place {
  options: AnyCallOptions;
  /** It keeps its slice's loader up. */
  loads: boolean;
  line: AbortController;
  /** Gives back what the start of the call has cleared. */
  restore?: () => void;
}

const running = new Set<Call>();

const isStopped = (call: Call) => call.line.signal.aborted;
const samePath = (one: readonly string[], other: readonly string[]) => JSON.stringify(one) === JSON.stringify(other);

const changeAt = ({ key, path }: Place, change: (slice: EndpointSlice) => EndpointSlice) =>
  changeSliceOf(key, path, change);

function showLoader({ key, path }: Place) {
  const loader = [...running].some((call) => call.loads && call.key === key && samePath(call.path, path));
  changeSliceOf(key, path, (slice) => ({ ...slice, loader }));
}

function stop(call: Call) {
  call.line.abort();
  running.delete(call);
  if (call.loads) showLoader(call);
  attempt(() => call.options.callback?.stoppedCallback?.());
}

/** What callers hand in may throw: that must leave neither a loader on nor a poll dead. */
function attempt<Result>(callback: () => Result): Result | undefined {
  try {
    return callback();
  } catch (error) {
    reportProblem(error);
  }
}

const attemptLater = <Result>(callback: () => Result | Promise<Result>) =>
  Promise.resolve().then(callback).catch(reportProblem);

/** Where a task lands: what it names itself, else what its call names, else the call's own slice. */
function placesOf({ key, options }: Call, aimed?: AimedTask): readonly Place[] {
  const slots = aimed?.updateDataReducerKey ?? options.updateDataReducerKey ?? key;
  const path = filterPath(aimed?.filter ?? options.filter);
  return [slots].flat().map((slot) => ({ key: slot, path }));
}

/** A way back to the data that the places hold now. */
function remember(places: readonly Place[]) {
  const held = places.map(({ key, path }) => readSlice(getDashboard()[key], path));
  return () =>
    places.forEach((place, index) => {
      const { data, infiniteEnd, isInfiniteEnd } = held[index] ?? {};
      changeAt(place, (slice) => ({ ...slice, data, infiniteEnd, isInfiniteEnd }));
    });
}

function applyReturned(call: Call, returned: ReturnedTasks | void | null, payload: unknown) {
  if (!returned) return;
  for (const aimed of "tasks" in returned ? returned.tasks : [returned])
    for (const place of placesOf(call, aimed)) changeAt(place, (slice) => mergeTask(slice, aimed.task, payload));
}

function succeed(call: Call, success: Success) {
  const { callback = {}, dontUpdateReducer, task } = call.options;
  const { data } = success.data;
  const places = placesOf(call);
  const takeBack = remember(places);
  if (!dontUpdateReducer) {
    const arrival = { lastUpdated: Date.now(), initialState: false };
    for (const place of places)
      attempt(() => changeAt(place, (slice) => ({ ...mergeTask(slice, task, data), ...arrival })));
  }

  attempt(() => {
    const changed = callback.updateStateCallback?.({ state: getDashboard(), data });
    if (changed) changeDashboard((dashboard) => ({ ...dashboard, ...changed }));
  });
  const returned = attempt(() => callback.successCallback?.(success));
  if (returned && "task" in returned) takeBack(); // it has its own idea of how the payload lands
  attempt(() => applyReturned(call, returned, data));
}

function fail(call: Call, failure: Failure) {
  const { callback, request, dontUpdateReducerOnError = request?.dontUpdateReducerOnError } = call.options;
  if (dontUpdateReducerOnError) call.restore?.();
  attempt(() => applyReturned(call, callback?.errorCallback?.(failure), undefined));
}

/** One cycle has ended. */
function settle(call: Call, { success, failure }: Outcome) {
  if (call.loads) {
    call.loads = false;
    showLoader(call);
  }
  const failedWith = failure && (failure.response?.status ?? 0);
  changeAt(call, (slice) => ({ ...slice, initialState: false, failedWith }));
  if (success) succeed(call, success);
  else fail(call, failure);
  attempt(() => call.options.callback?.finalCallback?.());
}

async function ask(call: Call, payload: unknown): Promise<Outcome> {
  const endpoint = endpointOf(call.key);
  try {
    const answer = await send(call.key, call.options.request ?? {}, payload, call.line.signal);
    const outcome = outcomeOf(endpoint, answer);
    if (endpoint.tellsReader && outcome.success && (await isNextReader(outcome.success.data.data))) forgetReader(call);
    return outcome;
  } catch (error) {
    return outcomeOfError(endpoint, error);
  }
}

/** Nobody sees what the phone's last reader left, nor what is still on its way for them. */
function forgetReader(current: Call) {
  for (const call of running) if (call !== current && personalKeys.includes(call.key)) stop(call);
  emptySlices(personalKeys);
  changeDashboard((dashboard) => ({ ...dashboard, ...emptyCart }));
}

const wait = (milliseconds: number) => new Promise<unknown>((resolve) => setTimeout(resolve, milliseconds));

async function run(call: Call) {
  const { request = {}, callback } = call.options;
  const { polling, delay, delayFunction = wait, pollingCount = Infinity } = request;
  const pause = () => attemptLater(() => delayFunction(delay ?? 0));
  const cycles = polling && delay ? pollingCount : 1;
  let { payload } = request;

  if (request.callAfterDelay) await pause();
  for (let count = 1; !isStopped(call); count++) {
    const outcome = await ask(call, payload);
    if (isStopped(call)) return;
    // Ended before its callbacks run: a new call that they start takes nothing from this one.
    if (count >= cycles) running.delete(call);
    settle(call, outcome);
    if (count >= cycles) return;

    let next;
    do {
      await pause();
      if (isStopped(call)) return;
      next = await attemptLater(() => callback?.pollingCallback?.({ count }));
    } while (next === false);
    payload = next?.payload ?? payload;
  }
}

export function startCall(key: EndpointKey, options: AnyCallOptions = {}) {
  const { effect } = endpointOf(key);
  const path = filterPath(options.filter);
  for (const other of running) {
    if (other.key !== key || effect === "every") continue;
    if (effect !== "filter" || samePath(other.path, path)) stop(other);
  }

  const call: Call = { key, path, options, loads: !options.dontUpdateReducerOnCall, line: new AbortController() };
  running.add(call);
  if (call.loads) {
    showLoader(call);
    if (options.clearDataOnStart || options.task?.clearDataOnStart) {
      const places = placesOf(call);
      call.restore = remember(places);
      for (const place of places) changeAt(place, (slice) => ({ ...slice, data: undefined, infiniteEnd: false }));
    }
  }
  void run(call);
}

/** Values, or lists of them where slices are filed under two. */
export type CancelledFilters = readonly (FilterValue | readonly FilterValue[])[];

export function cancelCalls(key: EndpointKey, filters?: CancelledFilters, cancelKey?: string) {
  const isMeant = ({ path, options }: Call) => {
    const isNamed = !filters || [filters.flat(), ...filters].some((filter) => samePath(filterPath(filter), path));
    return isNamed && (cancelKey === undefined || options.request?.cancelKey === cancelKey);
  };
  for (const call of running) if (call.key === key && isMeant(call)) stop(call);
}

/** Applies tasks as if a call of the key had succeeded. */
export function applyTasks(key: EndpointKey, returned: ReturnedTasks) {
  applyReturned({ key, path: [], options: {}, loads: false, line: new AbortController() }, returned, undefined);
}
