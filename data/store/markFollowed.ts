import type { EndpointKey } from "../endpoints";
import { applyToLoadedSlices } from "./applyToLoadedSlices";

type Id = string | number | undefined;

/**
 * Creates a function that marks an item as followed or not followed in several lists in the store. `endpointKeys` are
 * the endpoints of the lists, `idField` is the field that contains an item's id.
 */
export const createMarkFollowed =
  (endpointKeys: readonly EndpointKey[], idField: string) => (id: Id, isFollowed: boolean) => {
    const values = { is_followed: isFollowed };
    applyToLoadedSlices(
      endpointKeys.map((endpointKey) => ({
        key: endpointKey,
        task: { name: "Update-Key-Handler", key: idField, id: [id], subKey: ["items"], values },
      })),
    );
  };

const markShowFollowedInLists = createMarkFollowed(
  ["GET_PODCAST_SHOWS_API", "GET_NOTIFICATION_PODCAST_LIST_API"],
  "id",
);

/** Updates `is_followed` of a podcast show in the loaded lists and on its detail screen. */
export function markShowFollowed(id: Id, isFollowed: boolean) {
  markShowFollowedInLists(id, isFollowed);
  const data = { is_followed: isFollowed };
  applyToLoadedSlices([{ key: "GET_PODCAST_SHOW_DETAIL_API", filter: id, task: { response: { data } } }]);
}
