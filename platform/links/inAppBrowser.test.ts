import { openAuthSessionAsync, openBrowserAsync } from "expo-web-browser";

import { platformName } from "../device/platformName";
import { inAppBrowser } from "./inAppBrowser";

jest.mock("expo-web-browser", () => ({
  openAuthSessionAsync: jest.fn(),
  openBrowserAsync: jest.fn(),
  WebBrowserPresentationStyle: {},
}));

const page = "https://store.test/invoices/1";

test("an iPhone asks nobody whether the app may sign in at a page that answers nothing", async () => {
  expect(platformName).toBe("ios");
  await inAppBrowser.openAuth(page);
  await inAppBrowser.openAuth(page, page);
  expect(openBrowserAsync).toHaveBeenCalledTimes(2);
  expect(openAuthSessionAsync).not.toHaveBeenCalled();
  await inAppBrowser.openAuth(page, "kestoriaapp://paid");
  expect(openAuthSessionAsync).toHaveBeenCalledWith(page, "kestoriaapp://paid", expect.anything());
});
