import { act, renderHook } from "@testing-library/react-native";

import type { FollowPage } from "../../data/records/follow";
import { getSliceAt } from "../../data/store/slice";
import { changeStoreState, getStoreState } from "../../data/store/storeState";
import { fakeServices } from "../../data/testing/fakeServices";
import { eventAnalyticsCalls } from "../../platform/vendors/analyticsCalls";
import { followKinds, type FollowType } from "./followKinds";
import { useNotificationsHook } from "./useNotificationsHook";

const services = fakeServices();

test.each([
  ["author", { event_type: "author", author_id: 7 }, "follow_author"],
  ["section", { event_type: "section", section_id: 7 }, "follow_section"],
  ["videoShow", { event_type: "section", section_id: 7 }, "follow_video_show"],
  ["podcastShow", { event_type: "show", show_id: 7 }, "follow_podcast_show"],
] as const satisfies readonly (readonly [FollowType, object, string])[])(
  "following a %s updates every list after the backend has confirmed",
  async (followType, expectedPayload, expectedEventName) => {
    const { listEndpoint, idField } = followKinds[followType];
    const listEndpoints =
      followType === "podcastShow" ? [listEndpoint, "GET_PODCAST_SHOWS_API" as const] : [listEndpoint];
    const items = [{ [idField]: 7 }, { [idField]: 8, is_followed: true }];
    changeStoreState((state) => ({
      ...state,
      ...Object.fromEntries(listEndpoints.map((key) => [key, { data: { items, next_page: 2 } }])),
    }));
    const { result } = renderHook(() => useNotificationsHook());
    act(() => result.current.onFollowOrUnFollow({ isFollow: true, clickedItem: items[0] ?? {}, followType }));

    const getFirstItems = () =>
      listEndpoints.map((key) => (getSliceAt(getStoreState()[key], []).data as FollowPage).items?.[0]);
    const request = await services.last();
    expect([request.body, ...getFirstItems()]).toEqual([
      { ...expectedPayload, is_followed: true },
      ...listEndpoints.map(() => items[0]),
    ]);
    await act(() => request.respond({ data: { message: "Saved", data: {} } }));
    expect(getFirstItems()).toEqual(listEndpoints.map(() => ({ [idField]: 7, is_followed: true })));
    expect(eventAnalyticsCalls.at(-1)?.args[0]).toBe(expectedEventName);
  },
);
