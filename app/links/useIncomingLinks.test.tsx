import { CommonActions, NavigationContainer } from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { act, render } from "@testing-library/react-native";
import { Linking } from "react-native";

import { isReadyRef, navigationRef } from "../../data/rootNavigation";
import { store } from "../../data/store";
import { useIncomingLinks } from "./useIncomingLinks";

const Stack = createNativeStackNavigator();
const Empty = () => null;

function App() {
  useIncomingLinks();
  return (
    <NavigationContainer ref={navigationRef} onReady={() => (isReadyRef.current = true)}>
      <Stack.Navigator>
        {["SplashScreen", "Home", "StoryDetail", "StoryList"].map((name) => (
          <Stack.Screen key={name} name={name} component={Empty} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>
  );
}

const open = () =>
  navigationRef
    .getRootState()
    ?.routes.map(({ name, params }) =>
      [name, (params as { storyId?: string } | undefined)?.storyId].filter(Boolean).join(" "),
    );
const isRedirect = () => store.getState().Dashboard.isRedirect ?? false;
const leaveSplash = (...names: string[]) =>
  act(async () =>
    navigationRef.dispatch(CommonActions.reset({ index: names.length - 1, routes: names.map((name) => ({ name })) })),
  );
const advance = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

let tap: (storyId: string) => void;

async function start(first: string | null = null) {
  jest.spyOn(Linking, "getInitialURL").mockResolvedValue(first);
  jest.spyOn(Linking, "addEventListener").mockImplementation((_type, arrived) => {
    tap = (storyId) => act(() => arrived({ url: `kestoriaapp://?story_id=${storyId}` }));
    return { remove: jest.fn() } as never;
  });
  render(<App />);
  await advance(0);
}

beforeEach(() => jest.useFakeTimers());

test("keeps the launch link until Home has opened, and replaces it by a newer one", async () => {
  await start("kestoriaapp://?story_id=1");
  expect([open(), isRedirect()]).toEqual([["SplashScreen"], true]);
  tap("2");
  await leaveSplash("Home");
  expect([open(), isRedirect()]).toEqual([["Home", "StoryDetail 2"], false]);
  tap("3");
  expect(open()).toEqual(["Home", "StoryDetail 2", "StoryDetail 3"]);
});

test("opens a link above a restored story", async () => {
  await start();
  await leaveSplash("Home", "StoryDetail");
  await advance(1000);
  tap("1");
  expect([open(), isRedirect()]).toEqual([["Home", "StoryDetail"], true]);
  await advance(2000);
  expect([open(), isRedirect()]).toEqual([["Home", "StoryDetail", "StoryDetail 1"], false]);
  tap("2");
  expect(open()).toHaveLength(4);
});
