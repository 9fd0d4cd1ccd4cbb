import { CommonActions, NavigationContainer } from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { act, render } from "@testing-library/react-native";
import { Linking } from "react-native";

import { isReadyRef, navigationRef } from "../../data/rootNavigation";
import { store } from "../../data/store";
import { useIncomingLinks } from "./useIncomingLinks";

const Stack = createNativeStackNavigator();
const EmptyScreen = () => null;

function App() {
  useIncomingLinks();
  return (
    <NavigationContainer ref={navigationRef} onReady={() => (isReadyRef.current = true)}>
      <Stack.Navigator>
        {["SplashScreen", "Home", "StoryDetail", "StoryList"].map((name) => (
          <Stack.Screen key={name} name={name} component={EmptyScreen} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>
  );
}

const getOpenScreens = () =>
  navigationRef
    .getRootState()
    ?.routes.map(({ name, params }) =>
      [name, (params as { storyId?: string } | undefined)?.storyId].filter(Boolean).join(" "),
    );
const isLinkPending = () => store.getState().Dashboard.isRedirect ?? false;
const leaveSplash = (...routeNames: string[]) =>
  act(async () =>
    navigationRef.dispatch(
      CommonActions.reset({ index: routeNames.length - 1, routes: routeNames.map((name) => ({ name })) }),
    ),
  );
const advanceTimers = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

let tapLink: (storyId: string) => void;

async function startApp(launchUrl: string | null = null) {
  jest.spyOn(Linking, "getInitialURL").mockResolvedValue(launchUrl);
  jest.spyOn(Linking, "addEventListener").mockImplementation((_type, listener) => {
    tapLink = (storyId) => act(() => listener({ url: `kestoriaapp://?story_id=${storyId}` }));
    return { remove: jest.fn() } as never;
  });
  render(<App />);
  await advanceTimers(0);
}

beforeEach(() => jest.useFakeTimers());

test("keeps the launch link until Home has opened, and replaces it by a newer one", async () => {
  await startApp("kestoriaapp://?story_id=1");
  expect([getOpenScreens(), isLinkPending()]).toEqual([["SplashScreen"], true]);
  tapLink("2");
  await leaveSplash("Home");
  expect([getOpenScreens(), isLinkPending()]).toEqual([["Home", "StoryDetail 2"], false]);
  tapLink("3");
  expect(getOpenScreens()).toEqual(["Home", "StoryDetail 2", "StoryDetail 3"]);
});

test("opens a link above a restored story", async () => {
  await startApp();
  await leaveSplash("Home", "StoryDetail");
  await advanceTimers(1000);
  tapLink("1");
  expect([getOpenScreens(), isLinkPending()]).toEqual([["Home", "StoryDetail"], true]);
  await advanceTimers(2000);
  expect([getOpenScreens(), isLinkPending()]).toEqual([["Home", "StoryDetail", "StoryDetail 1"], false]);
  tapLink("2");
  expect(getOpenScreens()).toHaveLength(4);
});
