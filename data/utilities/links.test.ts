import { Linking } from "react-native";

import { getUrlType } from "./getUrlType";
import { onOpenUrl } from "./onOpenUrl";

test.each([
  ["2024/03/05/a-slug?utm=x", "LinkingScreen", { storySlug: "2024/03/05/a-slug" }],
  ["2024/03/05/a-slug/", "LinkingScreen", { storySlug: "2024/03/05/a-slug" }],
  ["topic/water", "StoryList", { type: "tag", tagSlug: "water" }],
  ["topic/india/water/", "StoryList", { tagSlug: "water" }],
  ["author/asha", "LinkingScreen", { authorSlug: "asha" }],
  ["collection/rivers", "CollectionDetail", { slug: "rivers" }],
  ["subscription?from=mail", "Subscribe", {}],
  ["gift", "GiftSubscriptionIAP", {}],
  ["subscription/", "CustomWebview", {}],
  ["constructor", "CustomWebview", {}],
  ["x", "CustomWebview", {}],
  ["", "CustomWebview", {}],
])("opens the website path %s as %s", (path, redirectTo, urlParams) => {
  for (const host of ["https://www.site.com", "https://site.test"]) {
    const url = `${host}/${path}`;
    expect(getUrlType({ url })).toMatchObject({ redirectTo, urlParams, url });
  }
});

test("opens other links in the web view", () => {
  expect(getUrlType({ url: "https://other.example/2024/x" })).toMatchObject({
    redirectTo: "CustomWebview",
    mainRoute: null,
  });
  expect(getUrlType({ url: null })).toEqual({
    redirectTo: "CustomWebview",
    urlParams: { url: null },
    url: null,
    mainRoute: null,
  });
});

describe("onOpenUrl", () => {
  const navigate = jest.fn();
  const openURL = jest.spyOn(Linking, "openURL").mockResolvedValue(true);
  jest.spyOn(Linking, "canOpenURL").mockResolvedValue(true);
  beforeEach(() => jest.clearAllMocks());

  test.each([
    ["https://search.example/amp/s/site.example/amp/story/2024/a", "LinkingScreen", { storySlug: "2024/a" }],
    [
      "https://r.example/?u=search.example%252Famp%252Fs%252Fsite.example%252Famp%252Fstory%252F2024",
      "LinkingScreen",
      { storySlug: "2024" },
    ],
    ["https://search.example/amp/s/site.example/amp/story/100%25-solar", "LinkingScreen", { storySlug: "100%-solar" }],
    ["https://a.example/100%25", "CustomWebview", { url: "https://a.example/100%25" }],
    ["https://a.example/100%", "CustomWebview", { url: "https://a.example/100%" }],
  ])("opens %s in the app as %s", async (url, route, params) => {
    await onOpenUrl({ url, navigation: { navigate }, isOpenInCustomWV: true });
    expect(navigate).toHaveBeenCalledWith(route, expect.objectContaining(params));
    expect(openURL).not.toHaveBeenCalled();
  });

  test.each([
    "javascript:alert(1)",
    " java\nScript:alert(1)",
    "data:text/html,x",
    "blob:x",
    "file:///etc",
    "content://x",
    "intent://x",
  ])("never opens %s", async (url) => {
    await onOpenUrl({ url });
    await onOpenUrl({ url, navigation: { navigate }, isOpenInCustomWV: true });
    expect(navigate).not.toHaveBeenCalled();
    expect(openURL).not.toHaveBeenCalled();
  });

  test("opens links in the browser or another app, and ignores web pages if the web view has no navigation", async () => {
    await onOpenUrl({ url: "https://other.example" });
    await onOpenUrl({ url: "mailto:a@b.example", navigation: { navigate }, isOpenInCustomWV: true });
    await onOpenUrl({ url: "kestoriaapp://podcast", isOpenInCustomWV: true });
    await onOpenUrl({ url: "https://ignored.example", isOpenInCustomWV: true });
    expect(openURL.mock.calls.flat()).toEqual(["https://other.example", "mailto:a@b.example", "kestoriaapp://podcast"]);
  });
});
