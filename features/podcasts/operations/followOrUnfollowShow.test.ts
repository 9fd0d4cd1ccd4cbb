import { applyStoreUpdates } from "../../../data/store/calls";
import { getStoreState, resetStoreState } from "../../../data/store/storeState";
import { fakeServices } from "../../../data/testing/fakeServices";
import { withPendingFollowChange, followOrUnfollowShow } from "./followOrUnfollowShow";

const services = fakeServices();
const respond = async (body: object) => (await services.last()).respond({ data: body });
const getStoredShows = () => getStoreState().GET_PODCAST_SHOWS_API?.data as { items: { is_followed: boolean }[] };

beforeEach(() => {
  resetStoreState([]);
  const data = {
    items: [
      { id: "a", is_followed: false },
      { id: "b", is_followed: true },
    ],
  };
  applyStoreUpdates("GET_PODCAST_SHOWS_API", { task: { response: { data } } });
});

test("shows a followed show immediately, and rolls back if the request fails", async () => {
  const firstAttempt = followOrUnfollowShow("a", true);
  expect(getStoredShows().items.map((show) => show.is_followed)).toEqual([true, true]);
  expect(getStoreState().GET_PODCAST_SHOW_DETAIL_API?.data).toBeUndefined(); // nothing is stored for a show whose page hasn't been opened
  await respond({ code: 500, error: "Not today", data: {} });
  expect(await firstAttempt).toEqual({ isSuccessful: false, message: "Not today" });
  expect(getStoredShows().items.map((show) => show.is_followed)).toEqual([false, true]);

  const secondAttempt = followOrUnfollowShow("a", true);
  await respond({ code: 900, data: {} });
  expect(await secondAttempt).toMatchObject({ isSuccessful: true });
  expect(services.received.at(-1)?.body).toEqual({ event_type: "show", show_id: "a", is_followed: true });
  expect(getStoredShows().items[0]?.is_followed).toBe(true);
});

test("follows two shows with overlapping requests", async () => {
  const followRequests = ["a", "b"].map((id) => followOrUnfollowShow(id, true));
  await respond({ code: 900, data: {} });
  await respond({ code: 900, data: {} });
  expect(await Promise.all(followRequests)).toMatchObject([{ isSuccessful: true }, { isSuccessful: true }]);
});

test("ignores the followed state of an outdated response", async () => {
  const followRequests = [followOrUnfollowShow("a", true), followOrUnfollowShow("a", false)];
  expect(withPendingFollowChange({ id: "a", is_followed: true })).toEqual({ id: "a", is_followed: false });
  await respond({ code: 900, data: {} });
  await respond({ code: 900, data: {} });
  expect(await Promise.all(followRequests)).toMatchObject([null, { isSuccessful: true }]);
  expect(withPendingFollowChange({ id: "a", is_followed: true }).is_followed).toBe(true);
});
