import { Linking } from "react-native";

import { openWhenHomeReady } from "../links/handleUrl";
import { onClickNotification } from "./messages";

jest.mock("../links/handleUrl");

const openURL = jest.spyOn(Linking, "openURL").mockResolvedValue(true);
const storyMessageData = { event_type: "new_story_published", story_id: "1" };

test.each([
  ["the app: our own website", "https://site.test/topic/water", true, "StoryList", undefined],
  [
    "the browser: an external page",
    "https://elsewhere.example/2026/a",
    true,
    undefined,
    "https://elsewhere.example/2026/a",
  ],
  ["the event's destination: a URL that the device can't open", "elsewhere://a", false, "LinkingScreen", undefined],
])("a tapped notification opens %s", async (_, customUrl, canOpen, screen, externalUrl) => {
  jest.clearAllMocks();
  jest.spyOn(Linking, "canOpenURL").mockResolvedValue(canOpen);
  await onClickNotification({ data: { ...storyMessageData, customUrl } });
  expect(jest.mocked(openWhenHomeReady).mock.calls[0]?.[0].name).toBe(screen);
  expect(openURL.mock.calls[0]?.[0]).toBe(externalUrl);
});
