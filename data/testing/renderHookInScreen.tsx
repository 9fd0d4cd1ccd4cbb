import { NavigationContainer } from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { act, render } from "@testing-library/react-native";

import { isReadyRef, navigationRef } from "../rootNavigation";
import type { fakeServices } from "./fakeServices";

const Stack = createNativeStackNavigator();

/**
 * Renders a hook in a screen of a stack. Tests can push more screens, whose route params override the hook's options.
 */
export function renderHookInScreen<Options, Result>(useHook: (options: Options) => Result, options: Options) {
  const result: { current?: Result } = {};
  const Screen = ({ route }: { route: { params?: object } }) => {
    result.current = useHook({ ...options, ...route.params });
    return null;
  };
  render(
    <NavigationContainer ref={navigationRef} onReady={() => (isReadyRef.current = true)}>
      <Stack.Navigator>
        <Stack.Screen name="Screen" component={Screen} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  return result as { current: Result };
}

/**
 * Creates a function that responds to the latest request and re-renders. For tests with fake timers but a real
 * `setImmediate`.
 */
export const createResponder = (services: ReturnType<typeof fakeServices>) => (response: object) =>
  act(async () => {
    const latestRequest = await services.last();
    await latestRequest.respond(response);
    await jest.advanceTimersByTimeAsync(200);
  });
