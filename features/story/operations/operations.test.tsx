import { act } from "@testing-library/react-native";

import { navigationRef, push } from "../../../data/rootNavigation";
import { getDashboard } from "../../../data/store/dashboardState";
import { fakeServices } from "../../../data/testing/fakeServices";
import { createResponder, renderScreens } from "../../../data/testing/renderScreens";
import { useGiftStoriesHook } from "./useGiftStoriesHook";
import { useStoriesHooks } from "./useStoriesHooks";

jest.useFakeTimers({ doNotFake: ["setImmediate"] });
const services = fakeServices();
const answerLast = createResponder(services);

test("a story loads beneath the one that was opened over it, and a withdrawn one goes", async () => {
  const story = renderScreens(useStoriesHooks, { type: "detail", storyId: "a" });
  const first = await services.last();
  act(() => push("Screen", { storyId: "b" }));
  await answerLast({ data: { story: { id: "b" } } });
  await act(() => first.respond({ data: { story: { id: "a", headline: "One" } } }));
  act(() => navigationRef.goBack());
  expect(services.received.map(({ url }) => url.at(-1))).toEqual(["a", "b"]);
  expect(story.current.storyDetail).toMatchObject({ data: { headline: "One" }, loader: false });

  act(() => story.current.getStoryDetail({ refresh: true }));
  await answerLast({ status: 500 });
  expect(story.current.storyDetail.data.headline).toBe("One");
  act(() => story.current.getStoryDetail({ refresh: true }));
  await answerLast({ status: 404 });
  expect(story.current.storyDetail).toMatchObject({ data: {}, loader: false });
});

test.each([
  ["verified", { status: 200, data: { code: 900, message: "Enjoy" } }, true],
  ["verified without a code", { status: 200, data: { message: "Enjoy" } }, true],
  ["refused with a good status", { status: 200, data: { code: 500, error: "Not yours" } }, false],
  ["refused", { status: 403, data: { code: 500 } }, false],
])("a gifted link that is %s", async (_, answer, isUnlocked) => {
  const told = { onVerifyGiftLinkSuccess: jest.fn(), onVerifyGiftLinkError: jest.fn() };
  const gift = renderScreens(useGiftStoriesHook, told);
  act(() => gift.current.onVerifyStoryLink({ storyId: "a", token: "t" }));
  await answerLast(answer);
  expect(getDashboard()).toMatchObject({ isValidGiftStory: isUnlocked, giftedStoryId: isUnlocked ? "a" : null });
  expect([told.onVerifyGiftLinkSuccess.mock.calls.length, told.onVerifyGiftLinkError.mock.calls.length]).toEqual(
    isUnlocked ? [1, 0] : [0, 1],
  );
});
