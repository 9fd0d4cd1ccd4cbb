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

test("keeps the form if the session expires and the user logs in again, but clears it for another user", async () => {
  await languageReady;
  changeUser(7);
  render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen
          name="AddAddress"
          component={AddAddress}
          initialParams={{ addressId: 1, address: { first_name: "Asha" } }}
        />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  fireEvent.changeText(screen.getByLabelText("First Name"), "Meher");
  for (const [nextUserId, expectedName] of [
    [7, "Meher"],
    [8, ""],
  ] as const) {
    changeUser(undefined);
    expect(screen.queryByLabelText("First Name")).toBeNull();
    changeUser(nextUserId);
    expect(screen.getByLabelText("First Name").props.value).toBe(expectedName);
  }
});
