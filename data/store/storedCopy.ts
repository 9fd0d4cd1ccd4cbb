import type { EndpointKey } from "../endpoints";
import { reportProblem } from "../reportProblem";
import { readerNow } from "../session/useReader";
import { deviceStorage } from "../storage/deviceStorage";
import { keysUntil, type StoredKey } from "../storage/storedKeys";
import { withoutNulls } from "../utilities/withoutNulls";
import { applyTasks } from "./calls";
import { rowsOf, withRows, type Pages } from "./pages";
import type { EndpointSlice } from "./slice";
import { getDashboard, tellAtOnce } from "./tree";

/** Of a long list only the beginning is kept. */
export interface Beginning {
  most: number;
  pages: Pages;
  /** What is kept of a row that doesn't fit: without it the list would be lacking it, online as well. */
  shorten: (row: unknown) => unknown;
}

/** Bytes. Android can't read back more than twice as many. */
const ROOM = 1_000_000;
const sizeOf = (row: unknown) => new TextEncoder().encode(JSON.stringify(row)).length;

/** What a logout takes off the device must not come back to it afterwards. */
const isAllowed = (name: StoredKey) => !keysUntil("logout").includes(name) || readerNow().isSignedIn;

/** What each copy was made of, or has become. */
const known = new Map<StoredKey, readonly unknown[]>();

const partsOf = (data: unknown, beginning?: Beginning) => (beginning ? rowsOf(data).slice(0, beginning.most) : [data]);

/** Further pages change nothing of the beginning. */
function isKnown(name: StoredKey, parts: readonly unknown[]) {
  const last = known.get(name);
  return last?.length === parts.length && parts.every((part, index) => part === last[index]);
}

function beginningOf(data: unknown, { most, pages, shorten }: Beginning) {
  const rows = rowsOf(data);
  let left = ROOM;
  const kept = rows.slice(0, most).map((row) => {
    const size = sizeOf(row);
    if (size > left) return shorten(row);
    left -= size;
    return row;
  });
  return rows.length > most ? withRows(data, kept, pages, true) : { ...(data as object), items: kept };
}

/** Keeps a key's data on the device, if it is other than what is kept already. */
export async function storeCopy(key: EndpointKey, name: StoredKey, beginning?: Beginning) {
  const slice = getDashboard()[key];
  if (!slice?.data || !isAllowed(name)) return;
  const parts = partsOf(slice.data, beginning);
  if (isKnown(name, parts)) return;
  known.set(name, parts);
  const data = beginning ? beginningOf(slice.data, beginning) : slice.data;
  await deviceStorage.setItem(name, JSON.stringify({ ...slice, loader: false, data })).catch(reportProblem);
}

/** A copy stands in only where nothing is held: what is held is newer. One that can't be read is as good as none. */
export async function restoreCopy(key: EndpointKey, name: StoredKey, beginning?: Beginning) {
  if (getDashboard()[key]?.data || !isAllowed(name)) return;
  const copy = await deviceStorage.getItem(name).catch(() => null);
  if (!copy || getDashboard()[key]?.data || !isAllowed(name)) return;
  try {
    const { data }: EndpointSlice = withoutNulls(JSON.parse(copy));
    if (!data) return;
    known.set(name, partsOf(data, beginning));
    applyTasks(key, { task: { name: "Callback-Handler", callback: () => ({ data }) } });
    tellAtOnce();
  } catch {
    // Left by an older version of the app, or cut off.
  }
}
