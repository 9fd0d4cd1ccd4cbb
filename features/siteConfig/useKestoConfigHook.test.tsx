import { NavigationContainer } from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { act, render, screen } from "@testing-library/react-native";
import { Text } from "react-native";

import { deviceStorage } from "../../data/storage/deviceStorage";
import { store, useResetState } from "../../data/store";
import { setOnline } from "../../data/testing/connection";
import { fakeServices } from "../../data/testing/fakeServices";
import { waitForStoreUpdate } from "../../data/testing/waitForStoreUpdate";
import { changeLanguage } from "../../i18n/i18n";
import { useKestoConfigHook } from "./useKestoConfigHook";

const services = fakeServices();
const Stack = createNativeStackNavigator();
const menusBySlug = {
  "mobile-app-menu": { items: [{ id: 1, title: "Politics" }] },
  "mobile-app-hindi-menu": { items: [{ id: 2, title: "राजनीति" }] },
};

function Menu() {
  const { menuItems, noOfVisibleCards } = useKestoConfigHook();
  return <Text>{`${menuItems.map(({ title }) => title).join()} ${noOfVisibleCards}`}</Text>;
}
const app = (
  <NavigationContainer>
    <Stack.Navigator>
      <Stack.Screen name="Menu">{() => <Menu />}</Stack.Screen>
    </Stack.Navigator>
  </NavigationContainer>
);
const waitForRender = () => act(waitForStoreUpdate);

test("fetches the menu when online, changes it with the language, and keeps it after a logout", async () => {
  setOnline(false);
  render(app);
  await services.flushPromises();
  expect(services.received).toHaveLength(0);

  setOnline(true);
  await services.flushPromises();
  const [config, menus] = services.received;
  await config!.respond({ data: { layout: { "no-of-visible-cards-in-a-blocked-story": 3 } } });
  await menus!.respond({ data: { "menu-groups": menusBySlug } });
  await waitForRender();
  screen.getByText("Politics 3");
  expect(JSON.parse((await deviceStorage.getItem("allMenuItems"))!)).toEqual(menusBySlug);

  await act(() => changeLanguage("hi"));
  screen.getByText("राजनीति 3");
  useResetState("Dashboard")();
  await waitForRender();
  screen.getByText("राजनीति 0");
  expect(store.getState().Dashboard.allMenuItems).toEqual([]);
});
