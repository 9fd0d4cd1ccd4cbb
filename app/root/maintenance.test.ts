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
])("%s in the store, %s on the phone: an update is %s", (published, installed, expected) =>
  expect(isNewerVersion(published, installed)).toBe(expected),
);

test("caches are emptied once a week, and also when the last time can't be told", () => {
  const now = Date.parse("2027-01-08T12:00:00Z");
  const ago = (hours: number) => new Date(now - hours * 3_600_000).toString();
  expect(
    [ago(7 * 24 - 1), ago(7 * 24), ago(-8 * 24), null, "last week"].map((last) => isCleaningDue(last, now)),
  ).toEqual([false, true, true, true, true]);
});

test("who comes back from the store without the newer version is asked again, and nobody before", async () => {
  const asked = jest.spyOn(Alert, "alert").mockImplementation();
  const listening = jest.spyOn(AppState, "addEventListener");
  renderHook(() => useAppUpdateNudge());
  const comeBack = () => act(() => listening.mock.lastCall?.[1]("active"));
  const store = { version: "99.0.0", store_url: "https://store.test/kestoria" };
  await act(async () => (await services.last()).respond({ data: { android: store, ios: store } }));
  comeBack();
  expect(asked).toHaveBeenCalledTimes(1);

  await act(async () => asked.mock.lastCall?.[2]?.[0]?.onPress?.());
  expect(Linking.openURL).toHaveBeenCalledWith(store.store_url);
  comeBack();
  comeBack();
  expect(asked).toHaveBeenCalledTimes(2);
});
