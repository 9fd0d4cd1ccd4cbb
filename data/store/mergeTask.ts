import { updateIn, getIn, isPlainObject, getField, type PlainObject } from "./plainObject";
import type { EndpointSlice } from "./slice";

type Id = string | number | null | undefined;

interface TaskOptions {
  /** Empties the target's data when the call starts. */
  clearDataOnStart?: boolean;
  /** Merged instead of the call's payload. */
  response?: { data?: unknown };
}

interface ItemsTask extends TaskOptions {
  /** The field by which items are told apart. */
  key: string;
  id: readonly Id[];
  /** Where the list lies in the data; without it the data is the list. */
  subKey?: readonly string[];
}

interface MergeFields extends TaskOptions {
  name?: undefined;
}

interface AddPage extends TaskOptions {
  name: "Infinite-Handler";
  /** The size of a whole page. */
  limit?: number;
  subKey?: readonly string[];
  isAppendTop?: boolean;
}

interface UpdateItems extends ItemsTask {
  name: "Update-Handler";
  /** One record an id. */
  values: readonly object[];
}

interface UpdateFields extends ItemsTask {
  name: "Update-Key-Handler";
  /** The same fields for every id. */
  values: object;
}

interface DeleteItems extends TaskOptions {
  name: "Delete-Handler";
  key?: string;
  id?: readonly Id[];
  subKey?: readonly string[];
}

/** What a callback merge makes of a slice: its data, and further fields such as `isInfiniteEnd`. */
interface MergeResult<Data = unknown> extends Omit<EndpointSlice<Data>, "loader"> {
  data: Data;
}

interface MergeByCallback extends TaskOptions {
  name: "Callback-Handler";
  // A method, so that a callback may name the data it knows.
  callback(change: { oldData: unknown; newData: unknown }): MergeResult;
}

/** How an answer lands in a slice. */
export type ReducerTask = MergeFields | AddPage | UpdateItems | UpdateFields | DeleteItems | MergeByCallback;

type Merge<Task> = (slice: EndpointSlice, task: Task, payload: unknown) => EndpointSlice;

const toList = (value: unknown): readonly unknown[] => (Array.isArray(value) ? value : []);

const mergeFields: Merge<MergeFields> = (slice, task, payload) => {
  if (payload === undefined) return slice;
  return {
    ...slice,
    data: isPlainObject(payload) && isPlainObject(slice.data) ? { ...slice.data, ...payload } : payload,
  };
};

const addPage: Merge<AddPage> = (slice, { limit, subKey = [], isAppendTop }, payload) => {
  const current = toList(getIn(slice.data, subKey));
  const page = toList(getIn(payload, subKey));
  // What an older page said beside its list, such as where the next one begins, ends with it.
  const rest =
    isAppendTop && isPlainObject(slice.data) && isPlainObject(payload) ? { ...slice.data, ...payload } : payload;
  const data = updateIn(rest, subKey, () => (isAppendTop ? [...page, ...current] : [...current, ...page]));
  const knowsEnd = limit !== undefined && !isAppendTop;
  return { ...slice, data, ...(knowsEnd && { infiniteEnd: page.length < limit }) };
};

/** Ids come as numbers from one service and as text from the next. */
const findIdIndex = (ids: readonly Id[], item: unknown, key: string) => {
  const id = getField(item, key);
  return id === undefined ? -1 : ids.findIndex((candidate) => String(candidate) === String(id));
};

function changeItems(slice: EndpointSlice, task: ItemsTask, valuesAt: (position: number) => object | undefined) {
  const change = (item: unknown) => {
    const position = findIdIndex(task.id, item, task.key);
    return position < 0 ? item : { ...(item as PlainObject), ...valuesAt(position) };
  };
  const { subKey = [] } = task;
  const current = getIn(slice.data, subKey);
  if (current === undefined) return slice;
  return {
    ...slice,
    data: updateIn(slice.data, subKey, () => (Array.isArray(current) ? current.map(change) : change(current))),
  };
}

const deleteItems: Merge<DeleteItems> = (slice, { key, id, subKey = [] }) => {
  if (key === undefined || id === undefined) return { ...slice, data: undefined };
  const current = getIn(slice.data, subKey);
  if (!Array.isArray(current)) return slice;
  return {
    ...slice,
    data: updateIn(slice.data, subKey, () => current.filter((item) => findIdIndex(id, item, key) < 0)),
  };
};

const merges: { [Name in NonNullable<ReducerTask["name"]>]: Merge<Extract<ReducerTask, { name: Name }>> } = {
  "Infinite-Handler": addPage,
  "Update-Handler": (slice, task) => changeItems(slice, task, (position) => task.values[position]),
  "Update-Key-Handler": (slice, task) => changeItems(slice, task, () => task.values),
  "Delete-Handler": deleteItems,
  "Callback-Handler": (slice, task, payload) => ({
    ...slice,
    ...task.callback({ oldData: slice.data, newData: payload }),
  }),
};

export function mergeTask(slice: EndpointSlice, task: ReducerTask | undefined, payload: unknown): EndpointSlice {
  if (task && !Object.keys(task).length) return slice;
  const newData = task?.response ? task.response.data : payload;
  if (!task?.name) return mergeFields(slice, task ?? {}, newData);
  const merge = merges[task.name] as Merge<ReducerTask>;
  return merge(slice, task, newData);
}
