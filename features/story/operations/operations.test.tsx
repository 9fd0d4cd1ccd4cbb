import { NavigationContainer } from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { act, render } from "@testing-library/react-native";

import { isReadyRef, navigationRef, push } from "../../../data/navigationHandle";
import { getDashboard, resetDashboard } from "../../../data/store/tree";
import { fakeServices } from "../../../data/testing/fakeServices";
import { staffOf } from "../../authors/staff";
import { useAuthorListHooks } from "../../authors/useAuthorListHooks";
import { useGiftStoriesHook } from "./useGiftStoriesHook";
import { useStoriesByAdvancedSearchHooks } from "../../storyList/useStoriesByAdvancedSearchHooks";
import { useStoriesHooks } from "./useStoriesHooks";

jest.useFakeTimers({ doNotFake: ["setImmediate"] });
const services = fakeServices();
const Stack = createNativeStackNavigator();

/** Screens that do nothing but use an operation; those above the first bring parameters of their own. */
async function open<Asked, Result>(useOperation: (asked: Asked) => Result, asked: Asked) {
  const shown: { current?: Result } = {};
  const Screen = ({ route }: { route: { params?: object } }) => {
    shown.current = useOperation({ ...asked, ...route.params });
    return null;
  };
  render(
    <NavigationContainer ref={navigationRef} onReady={() => (isReadyRef.current = true)}>
      <Stack.Navigator>
        <Stack.Screen name="Screen" component={Screen} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  return shown as { current: Result };
}

const answerLast = (answer: object) =>
  act(async () => {
    await (await services.last()).answer(answer);
    await jest.advanceTimersByTimeAsync(200);
  });

beforeEach(() => {
  resetDashboard([]);
  services.received.length = 0;
});

test("a story that was left while it loaded is asked for again on the way back, and a withdrawn one goes", async () => {
  const story = await open(useStoriesHooks, { type: "detail", storyId: "a" });
  await services.last();
  act(() => push("Screen", { storyId: "b" }));
  await answerLast({ data: { story: { id: "b" } } });
  act(() => navigationRef.goBack());
  await answerLast({ data: { story: { id: "a", headline: "One" } } });
  expect(services.received.map(({ url }) => url.at(-1))).toEqual(["a", "b", "a"]);
  expect(story.current.storyDetail).toMatchObject({ data: { headline: "One" }, loader: false });

  act(() => story.current.getStoryDetail({ refresh: true }));
  await answerLast({ status: 500 });
  expect(story.current.storyDetail.data.headline).toBe("One");
  act(() => story.current.getStoryDetail({ refresh: true }));
  await answerLast({ status: 404 });
  expect(story.current.storyDetail).toMatchObject({ data: {}, loader: false });
});

test("a list grows by pages, and starts again when the newest have arrived", async () => {
  const list = await open(useStoriesByAdvancedSearchHooks, { type: "tag", tagSlug: "water" });
  const page = (...ids: string[]) => ({ data: { items: ids.map((id) => ({ id })), total: 3 } });
  const ids = () => list.current.searchResult.data.items?.map(({ id }) => id).join("");
  await answerLast(page("a", "b"));
  act(() => list.current.getStoriesBySearch({ offset: 2 }));
  await answerLast(page("c"));
  expect(ids()).toBe("abc");

  act(() => list.current.getStoriesBySearch({ refresh: true }));
  await act(() => jest.advanceTimersByTimeAsync(200));
  expect([ids(), list.current.isRefresh]).toEqual(["abc", true]);
  await answerLast(page("n", "a"));
  expect([ids(), list.current.isRefresh]).toEqual(["na", false]);
});

test.each([
  ["verified", { status: 200, data: { code: 900, message: "Enjoy" } }, true],
  ["verified without a code", { status: 200, data: { message: "Enjoy" } }, true],
  ["refused with a good status", { status: 200, data: { code: 500, error: "Not yours" } }, false],
  ["refused", { status: 403, data: { code: 500 } }, false],
])("a gifted link that is %s", async (_, answer, isUnlocked) => {
  const told = { onVerifyGiftLinkSuccess: jest.fn(), onVerifyGiftLinkError: jest.fn() };
  const gift = await open(useGiftStoriesHook, told);
  act(() => gift.current.onVerifyStoryLink({ storyId: "a", token: "t" }));
  await answerLast(answer);
  expect(getDashboard()).toMatchObject({ isValidGiftStory: isUnlocked, giftedStoryId: isUnlocked ? "a" : null });
  expect([told.onVerifyGiftLinkSuccess.mock.calls.length, told.onVerifyGiftLinkError.mock.calls.length]).toEqual(
    isUnlocked ? [1, 0] : [0, 1],
  );
});

test.each([
  ["asha", { status: 200 }, 7],
  ["nobody", { status: 200 }, undefined],
  ["asha", { status: 500 }, undefined],
])("the author behind /author/%s, answered with %j", async (authorSlug, answer, authorId) => {
  const found = jest.fn();
  const missed = jest.fn();
  await open(useAuthorListHooks, {
    type: "list",
    authorSlug,
    onGetAuthorInfoSuccess: found,
    onGetAuthorInfoStoryError: missed,
  });
  await answerLast({ ...answer, data: { authors: [{ id: 7, name: "Asha", slug: "asha" }] } });
  expect([found.mock.lastCall?.[0].authorId, missed.mock.calls.length]).toEqual([authorId, authorId ? 0 : 1]);
});

test("the staff by department: some belong to two, and guest authors to none", () => {
  const person = (name: string, metadata?: object) => ({ id: name, name, metadata });
  const authors = [
    person("Zoya", { department: "Editorial and Production" }),
    person("Guest"),
    person("Bina", { designation: "Editor" }),
    person("Anand", { department: "Brand" }),
  ];
  const names = (...asked: Parameters<typeof staffOf>[1][]) =>
    asked.map((department) => staffOf(authors, department).map(({ name }) => name));
  expect(names("All", "Production", "Design")).toEqual([["Anand", "Bina", "Zoya"], ["Zoya"], []]);
});
