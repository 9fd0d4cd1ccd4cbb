import { updateIn, getIn, isPlainObject, getField, type PlainObject } from "./plainObject";
import type { EndpointSlice } from "./slice";

type Id = string | number | null | undefined;

/** Fields that all reducer tasks can have. A reducer task describes a change to the data in the store. */
interface ReducerTaskOptions {
  /** Clears the slice's data when the call starts. */
  clearDataOnStart?: boolean;
  /** Used instead of the response of the service. */
  response?: { data?: unknown };
}

/** Changes single items of a list. */
interface ChangeItemsTask extends ReducerTaskOptions {
  /** Name of the field that contains the ID of an item, e.g. "id" or "episode_id". */
  key: string;
  /** List of the IDs of the items to change. */
  id: readonly Id[];
  /** Keys that lead to the list within the data, e.g. ["items"]. By default, the data itself is the list. */
  subKey?: readonly string[];
}

interface MergeFieldsTask extends ReducerTaskOptions {
  /** Other reducer tasks have a name. Without a name, the fields of the response are merged into the data. */
  name?: undefined;
}

interface AddPageTask extends ReducerTaskOptions {
  name: "Infinite-Handler";
  /** Number of rows in a full page. A shorter page ends the list. */
  limit?: number;
  /** Keys that lead to the list within the data, e.g. ["items"]. By default, the data itself is the list. */
  subKey?: readonly string[];
  /** Puts the new items at the top of the list. By default, new items are added at the end. */
  isAppendTop?: boolean;
}

interface UpdateItemsTask extends ChangeItemsTask {
  name: "Update-Handler";
  /** New fields for each item: `values[0]` belongs to the item with the ID `id[0]`, and so on. */
  values: readonly object[];
}

interface UpdateFieldsTask extends ChangeItemsTask {
  name: "Update-Key-Handler";
  /** New fields, the same for all of these items. */
  values: object;
}

/** Deletes the items whose ID is in `id`. If `key` or `id` is missing, deletes all data of the slice instead. */
interface DeleteItemsTask extends ReducerTaskOptions {
  name: "Delete-Handler";
  /** Name of the field that contains the ID of an item, e.g. "id" or "episode_id". */
  key?: string;
  /** List of the IDs of the items to delete. */
  id?: readonly Id[];
  /** Keys that lead to the list within the data, e.g. ["items"]. By default, the data itself is the list. */
  subKey?: readonly string[];
}

/** New data of the slice. May also contain new values for other fields of the slice. */
interface MergeResult<Data = unknown> extends Omit<EndpointSlice<Data>, "loader"> {
  data: Data;
}

interface CallbackTask extends ReducerTaskOptions {
  name: "Callback-Handler";
  // Must be a method: if it were a property, callbacks couldn't declare the types of `oldData` and `newData`.
  callback(change: { oldData: unknown; newData: unknown }): MergeResult;
}

/** Describes how a response changes the data of a slice. */
export type ReducerTask =
  MergeFieldsTask | AddPageTask | UpdateItemsTask | UpdateFieldsTask | DeleteItemsTask | CallbackTask;

/** Returns the slice with the change that `dataChange` describes. */
type Reducer<Task> = (slice: EndpointSlice, dataChange: Task, responseData: unknown) => EndpointSlice;

const toList = (value: unknown): readonly unknown[] => (Array.isArray(value) ? value : []);

const mergeFields: Reducer<MergeFieldsTask> = (slice, dataChange, responseData) => {
  if (responseData === undefined) return slice;
  return {
    ...slice,
    data: isPlainObject(responseData) && isPlainObject(slice.data) ? { ...slice.data, ...responseData } : responseData,
  };
};

const addPage: Reducer<AddPageTask> = (slice, { limit, subKey = [], isAppendTop }, responseData) => {
  const currentItems = toList(getIn(slice.data, subKey));
  const newItems = toList(getIn(responseData, subKey));
  // A response with items for the top of the list lacks other fields, e.g. `next_page`. Keep their old values.
  const baseData =
    isAppendTop && isPlainObject(slice.data) && isPlainObject(responseData)
      ? { ...slice.data, ...responseData }
      : responseData;
  const data = updateIn(baseData, subKey, () =>
    isAppendTop ? [...newItems, ...currentItems] : [...currentItems, ...newItems],
  );
  const shouldUpdateInfiniteEnd = limit !== undefined && !isAppendTop;
  return { ...slice, data, ...(shouldUpdateInfiniteEnd && { infiniteEnd: newItems.length < limit }) };
};

/**
 * Returns the index in `ids` of the item's ID, or -1. Compares IDs as text, because some services send them as numbers
 * and others as strings.
 */
const findIdIndex = (ids: readonly Id[], item: unknown, key: string) => {
  const id = getField(item, key);
  return id === undefined ? -1 : ids.findIndex((candidate) => String(candidate) === String(id));
};

/**
 * Changes the items whose ID is in the list `dataChange.id`. `getNewFields` receives the index of the ID in this list.
 */
function changeItems(
  slice: EndpointSlice,
  dataChange: ChangeItemsTask,
  getNewFields: (idIndex: number) => object | undefined,
) {
  const change = (item: unknown) => {
    const idIndex = findIdIndex(dataChange.id, item, dataChange.key);
    return idIndex < 0 ? item : { ...(item as PlainObject), ...getNewFields(idIndex) };
  };
  const { subKey = [] } = dataChange;
  const currentData = getIn(slice.data, subKey);
  if (currentData === undefined) return slice;
  return {
    ...slice,
    data: updateIn(slice.data, subKey, () =>
      Array.isArray(currentData) ? currentData.map(change) : change(currentData),
    ),
  };
}

const deleteItems: Reducer<DeleteItemsTask> = (slice, { key, id, subKey = [] }) => {
  if (key === undefined || id === undefined) return { ...slice, data: undefined };
  const currentItems = getIn(slice.data, subKey);
  if (!Array.isArray(currentItems)) return slice;
  return {
    ...slice,
    data: updateIn(slice.data, subKey, () => currentItems.filter((item) => findIdIndex(id, item, key) < 0)),
  };
};

/** Functions that change the data, by the `name` of the change. */
const reducers: {
  [Name in NonNullable<ReducerTask["name"]>]: Reducer<Extract<ReducerTask, { name: Name }>>;
} = {
  "Infinite-Handler": addPage,
  "Update-Handler": (slice, dataChange) => changeItems(slice, dataChange, (idIndex) => dataChange.values[idIndex]),
  "Update-Key-Handler": (slice, dataChange) => changeItems(slice, dataChange, () => dataChange.values),
  "Delete-Handler": deleteItems,
  "Callback-Handler": (slice, dataChange, responseData) => ({
    ...slice,
    ...dataChange.callback({ oldData: slice.data, newData: responseData }),
  }),
};

/** Changes the data of a slice as `dataChange` describes. By default, merges the response into the data. */
export function applyReducerTask(
  slice: EndpointSlice,
  dataChange: ReducerTask | undefined,
  responseData: unknown,
): EndpointSlice {
  if (dataChange && !Object.keys(dataChange).length) return slice;
  const newData = dataChange?.response ? dataChange.response.data : responseData;
  if (!dataChange?.name) return mergeFields(slice, dataChange ?? {}, newData);
  const reduce = reducers[dataChange.name] as Reducer<ReducerTask>;
  return reduce(slice, dataChange, newData);
}
