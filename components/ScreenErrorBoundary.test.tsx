import { NavigationContainer } from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { act, fireEvent, render, screen } from "@testing-library/react-native";

import { navigationRef } from "../data/rootNavigation";
import { useEndpoint } from "../data/store/useEndpoint";
import { fakeServices } from "../data/testing/fakeServices";
import { createResponder } from "../data/testing/renderHookInScreen";
import { ScreenErrorBoundary } from "./ScreenErrorBoundary";
import { Text } from "./text/Text";

jest.useFakeTimers({ doNotFake: ["setImmediate"] });
const services = fakeServices();
const respond = createResponder(services);

function Author({ route }: { route: { params?: object } }) {
  const { authorId = 1 } = (route.params ?? {}) as { authorId?: number };
  const { result } = useEndpoint("GET_AUTHOR_DETAIL_API", {
    id: authorId,
    defaultData: { name: "Nobody yet" },
    buildCall: () => ({ request: { params: { authorId } } }),
  });
  return <Text>{result.data.name.trim()}</Text>;
}

const Stack = createNativeStackNavigator();

test("refetches the data that broke a screen, and recovers when the params change", async () => {
  jest.spyOn(console, "error").mockImplementation(() => undefined);
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator screenLayout={({ children }) => <ScreenErrorBoundary>{children}</ScreenErrorBoundary>}>
        <Stack.Screen name="AuthorDetail" component={Author} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await respond({ data: { author: { id: 1, name: 7 } } });
  screen.getByText("Something went wrong");

  await act(() => fireEvent.press(screen.getByText("Refresh")));
  screen.getByText("Nobody yet");
  await respond({ data: { author: { id: 1, name: 7 } } });
  await act(() => navigationRef.setParams({ authorId: 2 }));
  await respond({ data: { author: { id: 2, name: "Leela" } } });
  screen.getByText("Leela");
});
