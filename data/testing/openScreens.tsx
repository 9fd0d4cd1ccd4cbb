import { NavigationContainer } from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { act, render } from "@testing-library/react-native";

import { isReadyRef, navigationRef } from "../navigationHandle";
import type { fakeServices } from "./fakeServices";

const Stack = createNativeStackNavigator();

/** Screens that do nothing but use an operation; those above the first bring parameters of their own. */
export function openScreens<Asked, Result>(useOperation: (asked: Asked) => Result, asked: Asked) {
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

/** Answers the newest request and lets screens hear of it. For tests with fake timers but a real `setImmediate`. */
export const answering = (services: ReturnType<typeof fakeServices>) => (answer: object) =>
  act(async () => {
    await (await services.last()).answer(answer);
    await jest.advanceTimersByTimeAsync(200);
  });
