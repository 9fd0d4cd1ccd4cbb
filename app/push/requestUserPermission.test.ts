import { Alert } from "react-native";

import { pushMessaging } from "../../platform/vendors/pushMessaging";
import { requestUserPermission } from "./requestUserPermission";

test("who refused messages is shown the phone's settings until they say not now", async () => {
  jest.spyOn(pushMessaging, "requestPermission").mockResolvedValue(false);
  const alert = jest.spyOn(Alert, "alert").mockImplementation();
  await requestUserPermission();
  await requestUserPermission();
  expect(alert).toHaveBeenCalledTimes(2);

  alert.mock.lastCall?.[2]?.find(({ text }) => text === "Not now")?.onPress?.();
  await requestUserPermission();
  expect(alert).toHaveBeenCalledTimes(2);
});
