import { Alert } from "react-native";

import { pushMessaging } from "../../platform/vendors/pushMessaging";
import { requestUserPermission } from "./requestUserPermission";

test("offers the phone's settings after a refusal, until the user taps Not now", async () => {
  jest.spyOn(pushMessaging, "requestPermission").mockResolvedValue(false);
  const alert = jest.spyOn(Alert, "alert").mockImplementation();
  await requestUserPermission();
  await requestUserPermission();
  expect(alert).toHaveBeenCalledTimes(2);

  alert.mock.lastCall?.[2]?.find(({ text }) => text === "Not now")?.onPress?.();
  await requestUserPermission();
  expect(alert).toHaveBeenCalledTimes(2);
});
