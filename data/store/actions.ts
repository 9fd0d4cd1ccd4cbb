import { endpointKeys, type EndpointKey, type ParamsOf } from "../endpoints";
import type { AnyCallOptions, ApiCallOptions, StoreUpdates } from "./callOptions";
import { applyStoreUpdates, cancelCalls, startCall, type FiltersToCancel } from "./calls";

/** Pass this reason to an endpoint's `…_CANCEL` operation when a screen unmounts. */
export const ON_UNMOUNT = "ON_UNMOUNT";
/**
 * Status to pass to an endpoint's `…_CUSTOM_TASK` operation, which changes the store in the same way as after a
 * successful request.
 */
export const ON_SUCCESS = "ON_SUCCESS";

type CallArguments<Key extends EndpointKey> =
  ParamsOf<Key> extends undefined ? [options?: ApiCallOptions<Key>] : [options: ApiCallOptions<Key>];
type CancelArguments = [reason?: typeof ON_UNMOUNT | null, filters?: FiltersToCancel, cancelKey?: string];
type TaskArguments = [status: typeof ON_SUCCESS, tasks: StoreUpdates];

type Operations<Result> = {
  readonly [Key in EndpointKey as `${Key}_CALL`]: (...args: CallArguments<Key>) => Result;
} & { readonly [Key in EndpointKey as `${Key}_CANCEL`]: (...args: CancelArguments) => Result } & {
  readonly [Key in EndpointKey as `${Key}_CUSTOM_TASK`]: (...args: TaskArguments) => Result;
};

/** An operation that runs when the action is dispatched. */
interface StoreAction {
  type: string;
  run(): void;
}
interface BatchAction {
  meta: { batch: true };
  payload: readonly StoreAction[];
}

export function dispatch(action: StoreAction | BatchAction) {
  const storeActions = "run" in action ? [action] : action.payload;
  for (const { run } of storeActions) run();
}

function createOperations(key: EndpointKey): Readonly<Record<string, (...args: never[]) => void>> {
  return {
    [`${key}_CALL`]: (options?: AnyCallOptions) => startCall(key, options),
    [`${key}_CANCEL`]: (...[, filters, cancelKey]: CancelArguments) => cancelCalls(key, filters, cancelKey),
    [`${key}_CUSTOM_TASK`]: (...[, tasks]: TaskArguments) => applyStoreUpdates(key, tasks),
  };
}

const operations = Object.assign({}, ...endpointKeys.map(createOperations)) as ReturnType<typeof createOperations>;

const actionCreators = Object.entries(operations).map(([type, operation]) => [
  type,
  (...args: never[]): StoreAction => ({ type, run: () => operation(...args) }),
]);

/** Per endpoint: `_CALL` sends a request, `_CANCEL` cancels its calls, `_CUSTOM_TASK` changes its slice directly. */
export const actions = operations as unknown as Operations<void>;
/** Action creators for the same operations. Pass the actions that they return to `dispatch`. */
export const constantActions = Object.fromEntries(actionCreators) as Operations<StoreAction>;
