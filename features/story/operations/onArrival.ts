import type { ReducerTask } from "../../../data/store";

/** The answer takes the place of what is held: until then, and when it fails, the reader keeps what was there. */
export const replaceOnArrival: ReducerTask = {
  name: "Callback-Handler",
  callback: ({ newData }) => ({ data: newData }),
};

/** The first page takes the place of the list, the others go on with it. */
export const pageOnArrival = (offset: number, limit: number): ReducerTask =>
  offset ? { name: "Infinite-Handler", limit, subKey: ["items"] } : replaceOnArrival;
