import { act } from "@testing-library/react-native";

import { navigationRef, push } from "../../../data/rootNavigation";
import { getStoreState } from "../../../data/store/storeState";
import { fakeServices } from "../../../data/testing/fakeServices";
import { createResponder, renderHookInScreen } from "../../../data/testing/renderHookInScreen";
import { useGiftStoriesHook } from "./useGiftStoriesHook";
import { useStoriesHooks } from "./useStoriesHooks";

jest.useFakeTimers({ doNotFake: ["setImmediate"] });
const services = fakeServices();
const respondToLast = createResponder(services);

test("keeps loading a story when another one opens, and clears it after a 404 but not after a 500", async () => {
  const result = renderHookInScreen(useStoriesHooks, { type: "detail", storyId: "a" });
  const firstRequest = await services.last();
  act(() => push("Screen", { storyId: "b" }));
  await respondToLast({ data: { story: { id: "b" } } });
  await act(() => firstRequest.respond({ data: { story: { id: "a", headline: "One" } } }));
  act(() => navigationRef.goBack());
  expect(services.received.map(({ url }) => url.at(-1))).toEqual(["a", "b"]);
  expect(result.current.storyDetail).toMatchObject({ data: { headline: "One" }, loader: false });

  act(() => result.current.getStoryDetail({ refresh: true }));
  await respondToLast({ status: 500 });
  expect(result.current.storyDetail.data.headline).toBe("One");
  act(() => result.current.getStoryDetail({ refresh: true }));
  await respondToLast({ status: 404 });
  expect(result.current.storyDetail).toMatchObject({ data: {}, loader: false });
});

test.each([
  ["unlocks the story", { status: 200, data: { code: 900, message: "Enjoy" } }, true],
  ["unlocks the story if the response has no code", { status: 200, data: { message: "Enjoy" } }, true],
  [
    "keeps the story locked if an error comes with HTTP 200",
    { status: 200, data: { code: 500, error: "Not yours" } },
    false,
  ],
  ["keeps the story locked if the service refuses the link", { status: 403, data: { code: 500 } }, false],
])("%s", async (_, response, isUnlocked) => {
  const callbacks = { onVerifyGiftLinkSuccess: jest.fn(), onVerifyGiftLinkError: jest.fn() };
  const result = renderHookInScreen(useGiftStoriesHook, callbacks);
  act(() => result.current.onVerifyStoryLink({ storyId: "a", token: "t" }));
  await respondToLast(response);
  expect(getStoreState()).toMatchObject({ isValidGiftStory: isUnlocked, giftedStoryId: isUnlocked ? "a" : null });
  expect([
    callbacks.onVerifyGiftLinkSuccess.mock.calls.length,
    callbacks.onVerifyGiftLinkError.mock.calls.length,
  ]).toEqual(isUnlocked ? [1, 0] : [0, 1]);
});
