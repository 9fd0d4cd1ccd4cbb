import { Linking } from "react-native";

import { openWhenHomeReady } from "../links/handleUrl";
import { onClickNotification } from "./messages";

jest.mock("../links/handleUrl");

const opened = jest.spyOn(Linking, "openURL").mockResolvedValue(true);
const story = { event_type: "new_story_published", story_id: "1" };

test.each([
  ["of the outlet opens in the app", "https://site.test/topic/water", true, "StoryList", undefined],
  [
    "of somebody else opens in the browser",
    "https://elsewhere.example/2026/a",
    true,
    undefined,
    "https://elsewhere.example/2026/a",
  ],
  [
    "that the phone can't open leaves the way to the message's kind",
    "elsewhere://a",
    false,
    "LinkingScreen",
    undefined,
  ],
])("an address %s", async (_, customUrl, canOpen, screen, outside) => {
  jest.clearAllMocks();
  jest.spyOn(Linking, "canOpenURL").mockResolvedValue(canOpen);
  await onClickNotification({ data: { ...story, customUrl } });
  expect(jest.mocked(openWhenHomeReady).mock.calls[0]?.[0].name).toBe(screen);
  expect(opened.mock.calls[0]?.[0]).toBe(outside);
});
