import { act, renderHook } from "@testing-library/react-native";
import { Alert, AppState, Linking } from "react-native";

import { thirdPartyClient } from "../../data/http/apiClient";
import { fakeServices } from "../../data/testing/fakeServices";
import { isNewerVersion } from "./isNewerVersion";
import { useAppUpdateNudge } from "./useAppUpdateNudge";
import { isCleaningDue } from "./useCleanCache";

const services = fakeServices(thirdPartyClient);

test.each([
  ["1.0.3", "1.0.2", true],
  ["1.0.10", "1.0.9", true],
  ["2", "1.9.9", true],
  ["1.0.2", "1.0.2", false],
  ["1.0.2.7", "1.0.2", false],
  ["1.0.9", "1.1", false],
  ["soon", "1.0.2", false],
])("with %s in the app store and %s installed, an update is available: %s", (published, installed, expected) =>
  expect(isNewerVersion(published, installed)).toBe(expected),
);

test("clears the caches once a week, and if the date of the last cleaning is missing or invalid", () => {
  const now = Date.parse("2027-01-08T12:00:00Z");
  const getDateHoursAgo = (hours: number) => new Date(now - hours * 3_600_000).toString();
  expect(
    [getDateHoursAgo(7 * 24 - 1), getDateHoursAgo(7 * 24), getDateHoursAgo(-8 * 24), null, "last week"].map(
      (lastCleaningDate) => isCleaningDue(lastCleaningDate, now),
    ),
  ).toEqual([false, true, true, true, true]);
});

test("prompts again if the user returns from the app store without the update, but not before", async () => {
  const alert = jest.spyOn(Alert, "alert").mockImplementation();
  const subscribeToAppState = jest.spyOn(AppState, "addEventListener");
  renderHook(() => useAppUpdateNudge());
  const returnToApp = () => act(() => subscribeToAppState.mock.lastCall?.[1]("active"));
  const appStoreVersion = { version: "99.0.0", store_url: "https://store.test/kestoria" };
  await act(async () => (await services.last()).respond({ data: { android: appStoreVersion, ios: appStoreVersion } }));
  returnToApp();
  expect(alert).toHaveBeenCalledTimes(1);

  await act(async () => alert.mock.lastCall?.[2]?.[0]?.onPress?.());
  expect(Linking.openURL).toHaveBeenCalledWith(appStoreVersion.store_url);
  returnToApp();
  returnToApp();
  expect(alert).toHaveBeenCalledTimes(2);
});
