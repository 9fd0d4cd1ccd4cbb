import { NavigationContainer } from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { act, render } from "@testing-library/react-native";

import { navigationRef } from "../data/rootNavigation";
import { useReplaceThisScreen } from "./useReplaceThisScreen";

const Stack = createNativeStackNavigator();
const EmptyScreen = () => null;

let replaceThisScreen: ReturnType<typeof useReplaceThisScreen>;
function ScreenToReplace() {
  replaceThisScreen = useReplaceThisScreen();
  return null;
}

test.each([
  ["is focused", ["Home", "ScreenToReplace"], false, "Home Subscribe", "Home"],
  ["is below another screen", ["Home", "ScreenToReplace", "Search"], false, "Home Subscribe Search", "Home Search"],
  ["has already closed", ["Home", "Search", "ScreenToReplace"], true, "Home Search", "Home Search"],
])(
  "replaces or closes only its own screen, which %s",
  (_, initialScreenNames, isScreenAlreadyClosed, screensAfterReplacing, screensAfterClosing) => {
    for (const [replacement, expected] of [
      [["Subscribe"], screensAfterReplacing],
      [[], screensAfterClosing],
    ] as const) {
      const app = render(
        <NavigationContainer
          ref={navigationRef}
          initialState={{ routes: initialScreenNames.map((name) => ({ name })) }}
        >
          <Stack.Navigator>
            {["Home", "Search", "Subscribe"].map((name) => (
              <Stack.Screen key={name} name={name} component={EmptyScreen} />
            ))}
            <Stack.Screen name="ScreenToReplace" component={ScreenToReplace} />
          </Stack.Navigator>
        </NavigationContainer>,
      );
      if (isScreenAlreadyClosed) act(() => navigationRef.goBack());
      act(() => replaceThisScreen(...replacement));
      const openScreenNames = navigationRef.getRootState()?.routes.map(({ name }) => name);
      expect(openScreenNames?.join(" ")).toBe(expected);
      app.unmount();
    }
  },
);
