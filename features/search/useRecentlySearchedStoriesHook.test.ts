import { act, renderHook } from "@testing-library/react-native";

import { useRecentlySearchedStoriesHook } from "./useRecentlySearchedStoriesHook";

test("lists each story once, and handles quick removals", async () => {
  const { result } = renderHook(useRecentlySearchedStoriesHook);
  const [river, dam, sea] = [{ id: "1", slug: "river" }, { id: "2", slug: "dam" }, { id: "3" }];
  const getShownIds = () => result.current.recentStories.map(({ id }) => id).join("");

  await act(async () => {
    for (const story of [river, dam, sea, { id: "9", slug: "river" }, { id: "3" }])
      result.current.onSaveRecentStory(story);
  });
  expect(getShownIds()).toBe("321");

  await act(async () => {
    result.current.onClearSelectedRecentStory(sea);
    result.current.onClearSelectedRecentStory(dam);
  });
  expect(getShownIds()).toBe("1");
  const remountedHook = renderHook(useRecentlySearchedStoriesHook).result;
  await act(async () => undefined);
  expect(remountedHook.current.recentStories).toEqual([river]);
});
