import { deviceStorage } from "../storage/deviceStorage";
import { getIn } from "./fields";

const LAST_READER = "lastReader";
/** Copies on the device that belong to one reader. */
const personalCopies = ["podcast_history"];

/** Tells whether the record names another reader than the last one, and remembers who it is. */
export async function isNextReader(record: unknown): Promise<boolean> {
  const id = [["member", "id"], ["user", "id"], ["id"]].map((path) => getIn(record, path)).find(Boolean);
  if (!id || (await deviceStorage.getItem(LAST_READER)) === String(id)) return false;
  for (const key of personalCopies) await deviceStorage.removeItem(key);
  await deviceStorage.setItem(LAST_READER, String(id));
  return true;
}
