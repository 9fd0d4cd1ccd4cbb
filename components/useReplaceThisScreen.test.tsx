import { NavigationContainer } from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { act, render } from "@testing-library/react-native";

import { navigationRef } from "../data/rootNavigation";
import { useReplaceThisScreen } from "./useReplaceThisScreen";

const Stack = createNativeStackNavigator();
const EmptyScreen = () => null;

let replaceThisScreen: ReturnType<typeof useReplaceThisScreen>;
function SourceScreen() {
  replaceThisScreen = useReplaceThisScreen();
  return null;
}

test.each([
  ["is focused", ["Home", "Source"], 0, "Home Subscribe", "Home"],
  ["is below another screen", ["Home", "Source", "Search"], 0, "Home Subscribe Search", "Home Search"],
  ["has already closed", ["Home", "Search", "Source"], 1, "Home Search", "Home Search"],
])("replaces or closes only its own screen, which %s", (_, names, back, afterReplacing, afterLeaving) => {
  for (const [next, expected] of [
    [["Subscribe"], afterReplacing],
    [[], afterLeaving],
  ] as const) {
    const app = render(
      <NavigationContainer ref={navigationRef} initialState={{ routes: names.map((name) => ({ name })) }}>
        <Stack.Navigator>
          {["Home", "Search", "Subscribe"].map((name) => (
            <Stack.Screen key={name} name={name} component={EmptyScreen} />
          ))}
          <Stack.Screen name="Source" component={SourceScreen} />
        </Stack.Navigator>
      </NavigationContainer>,
    );
    if (back) act(() => navigationRef.goBack());
    act(() => replaceThisScreen(...next));
    const open = navigationRef.getRootState()?.routes.map(({ name }) => name);
    expect(open?.join(" ")).toBe(expected);
    app.unmount();
  }
});
