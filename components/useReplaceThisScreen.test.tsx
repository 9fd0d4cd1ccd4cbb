import { NavigationContainer } from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { act, render } from "@testing-library/react-native";

import { navigationRef } from "../data/rootNavigation";
import { useReplaceThisScreen } from "./useReplaceThisScreen";

const Stack = createNativeStackNavigator();
const Empty = () => null;

let givePlace: ReturnType<typeof useReplaceThisScreen>;
function Asker() {
  givePlace = useReplaceThisScreen();
  return null;
}

test.each([
  ["is in front", ["Home", "Asker"], 0, "Home Subscribe", "Home"],
  ["lies beneath another", ["Home", "Asker", "Search"], 0, "Home Subscribe Search", "Home Search"],
  ["was left", ["Home", "Search", "Asker"], 1, "Home Search", "Home Search"],
])("a screen that %s gives only its own place", (_, names, back, afterReplacing, afterLeaving) => {
  for (const [next, expected] of [
    [["Subscribe"], afterReplacing],
    [[], afterLeaving],
  ] as const) {
    const app = render(
      <NavigationContainer ref={navigationRef} initialState={{ routes: names.map((name) => ({ name })) }}>
        <Stack.Navigator>
          {["Home", "Search", "Subscribe"].map((name) => (
            <Stack.Screen key={name} name={name} component={Empty} />
          ))}
          <Stack.Screen name="Asker" component={Asker} />
        </Stack.Navigator>
      </NavigationContainer>,
    );
    if (back) act(() => navigationRef.goBack());
    act(() => givePlace(...next));
    const open = navigationRef.getRootState()?.routes.map(({ name }) => name);
    expect(open?.join(" ")).toBe(expected);
    app.unmount();
  }
});
