import { NavigationContainer } from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { act, fireEvent, render, screen } from "@testing-library/react-native";

import { emptySession, setSession } from "../../../data/session/session";
import { flushStoreUpdates } from "../../../data/store/storeState";
import { languageReady } from "../../../i18n/i18n";
import { AddAddress } from "./AddAddress";

const Stack = createNativeStackNavigator();

const changeUser = (id?: number) =>
  act(() => {
    setSession(id === undefined ? emptySession : { isLoggedIn: true, isAXLoggedIn: true, profile: { id } });
    flushStoreUpdates();
  });

test("keeps the form if the session expires and the user logs in again", async () => {
  await languageReady;
  changeUser(7);
  render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="AddAddress" component={AddAddress} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  fireEvent.changeText(screen.getByLabelText("First Name"), "Meher");
  changeUser(undefined);
  expect(screen.queryByLabelText("First Name")).toBeNull();
  changeUser(7);
  expect(screen.getByLabelText("First Name").props.value).toBe("Meher");
});
