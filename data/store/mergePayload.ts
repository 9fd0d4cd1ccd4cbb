import { updateIn, getIn, isPlainObject, getField, type PlainObject } from "./plainObject";
import type { EndpointSlice } from "./slice";

type Id = string | number | null | undefined;

interface TaskOptions {
  /** Clears the slice's data when the call starts. */
  clearDataOnStart?: boolean;
  /** Merged into the slice instead of the service's response. */
  response?: { data?: unknown };
}

interface ItemsTask extends TaskOptions {
  /** Field that contains the id of an item. */
  key: string;
  id: readonly Id[];
  /** Path of the list within the data. Without a path, the data itself is the list. */
  subKey?: readonly string[];
}

interface MergeFieldsTask extends TaskOptions {
  name?: undefined;
}

interface AddPageTask extends TaskOptions {
  name: "Infinite-Handler";
  /** Number of rows in a full page. A shorter page ends the list. */
  limit?: number;
  /** Path of the list within the data. Without a path, the data itself is the list. */
  subKey?: readonly string[];
  /** Adds the items at the top of the list. */
  isAppendTop?: boolean;
}

interface UpdateItemsTask extends ItemsTask {
  name: "Update-Handler";
  /** New fields for each item: `values[0]` belongs to the item with the ID `id[0]`, and so on. */
  values: readonly object[];
}

interface UpdateFieldsTask extends ItemsTask {
  name: "Update-Key-Handler";
  /** Merged into every item whose ID is in `id`. */
  values: object;
}

/** Deletes the items whose ID is in `id`. Without `key` or `id`, deletes all data of the slice. */
interface DeleteItemsTask extends TaskOptions {
  name: "Delete-Handler";
  key?: string;
  id?: readonly Id[];
  /** Path of the list within the data. */
  subKey?: readonly string[];
}

/** New data of the slice, and optionally new values of the slice's other fields, such as `isInfiniteEnd`. */
interface MergeResult<Data = unknown> extends Omit<EndpointSlice<Data>, "loader"> {
  data: Data;
}

interface CallbackTask extends TaskOptions {
  name: "Callback-Handler";
  // TypeScript only lets callbacks declare more specific data types if this is a method, not a property.
  callback(change: { oldData: unknown; newData: unknown }): MergeResult;
}

/** Describes how a response changes the data of a slice. */
export type ReducerTask =
  MergeFieldsTask | AddPageTask | UpdateItemsTask | UpdateFieldsTask | DeleteItemsTask | CallbackTask;

type MergeFunction<Task> = (slice: EndpointSlice, task: Task, payload: unknown) => EndpointSlice;

const toList = (value: unknown): readonly unknown[] => (Array.isArray(value) ? value : []);

const mergeFields: MergeFunction<MergeFieldsTask> = (slice, task, payload) => {
  if (payload === undefined) return slice;
  return {
    ...slice,
    data: isPlainObject(payload) && isPlainObject(slice.data) ? { ...slice.data, ...payload } : payload,
  };
};

const addPage: MergeFunction<AddPageTask> = (slice, { limit, subKey = [], isAppendTop }, payload) => {
  const currentItems = toList(getIn(slice.data, subKey));
  const newItems = toList(getIn(payload, subKey));
  // The response of a new page also replaces the other fields of the data, such as `next_page`. When items are added at
  // the top, fields that the response lacks are kept.
  const otherFields =
    isAppendTop && isPlainObject(slice.data) && isPlainObject(payload) ? { ...slice.data, ...payload } : payload;
  const data = updateIn(otherFields, subKey, () =>
    isAppendTop ? [...newItems, ...currentItems] : [...currentItems, ...newItems],
  );
  const isEndKnown = limit !== undefined && !isAppendTop;
  return { ...slice, data, ...(isEndKnown && { infiniteEnd: newItems.length < limit }) };
};

/** Compares ids as text, because some services send them as numbers and others as strings. */
const findIdIndex = (ids: readonly Id[], item: unknown, key: string) => {
  const id = getField(item, key);
  return id === undefined ? -1 : ids.findIndex((candidate) => String(candidate) === String(id));
};

function changeItems(slice: EndpointSlice, task: ItemsTask, getNewFields: (idIndex: number) => object | undefined) {
  const change = (item: unknown) => {
    const idIndex = findIdIndex(task.id, item, task.key);
    return idIndex < 0 ? item : { ...(item as PlainObject), ...getNewFields(idIndex) };
  };
  const { subKey = [] } = task;
  const currentData = getIn(slice.data, subKey);
  if (currentData === undefined) return slice;
  return {
    ...slice,
    data: updateIn(slice.data, subKey, () =>
      Array.isArray(currentData) ? currentData.map(change) : change(currentData),
    ),
  };
}

const deleteItems: MergeFunction<DeleteItemsTask> = (slice, { key, id, subKey = [] }) => {
  if (key === undefined || id === undefined) return { ...slice, data: undefined };
  const currentItems = getIn(slice.data, subKey);
  if (!Array.isArray(currentItems)) return slice;
  return {
    ...slice,
    data: updateIn(slice.data, subKey, () => currentItems.filter((item) => findIdIndex(id, item, key) < 0)),
  };
};

const mergeFunctions: {
  [Name in NonNullable<ReducerTask["name"]>]: MergeFunction<Extract<ReducerTask, { name: Name }>>;
} = {
  "Infinite-Handler": addPage,
  "Update-Handler": (slice, task) => changeItems(slice, task, (idIndex) => task.values[idIndex]),
  "Update-Key-Handler": (slice, task) => changeItems(slice, task, () => task.values),
  "Delete-Handler": deleteItems,
  "Callback-Handler": (slice, task, payload) => ({
    ...slice,
    ...task.callback({ oldData: slice.data, newData: payload }),
  }),
};

export function mergePayload(slice: EndpointSlice, task: ReducerTask | undefined, payload: unknown): EndpointSlice {
  if (task && !Object.keys(task).length) return slice;
  const newData = task?.response ? task.response.data : payload;
  if (!task?.name) return mergeFields(slice, task ?? {}, newData);
  const merge = mergeFunctions[task.name] as MergeFunction<ReducerTask>;
  return merge(slice, task, newData);
}
