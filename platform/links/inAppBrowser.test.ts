import { openAuthSessionAsync, openBrowserAsync } from "expo-web-browser";

import { platformName } from "../device/platformName";
import { inAppBrowser } from "./inAppBrowser";

jest.mock("expo-web-browser", () => ({
  openAuthSessionAsync: jest.fn(),
  openBrowserAsync: jest.fn(),
  WebBrowserPresentationStyle: {},
}));

const pageUrl = "https://store.test/invoices/1";

test("iOS only opens an auth session, with its sign-in prompt, for pages that redirect to the app", async () => {
  expect(platformName).toBe("ios");
  await inAppBrowser.openAuth(pageUrl);
  await inAppBrowser.openAuth(pageUrl, pageUrl);
  expect(openBrowserAsync).toHaveBeenCalledTimes(2);
  expect(openAuthSessionAsync).not.toHaveBeenCalled();
  await inAppBrowser.openAuth(pageUrl, "kestoriaapp://paid");
  expect(openAuthSessionAsync).toHaveBeenCalledWith(pageUrl, "kestoriaapp://paid", expect.anything());
});
