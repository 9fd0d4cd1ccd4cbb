import { engagementCalls } from "../../platform/vendors/engagementCalls";
import { handleUrl, openWhenHomeReady } from "../links/handleUrl";
import { handleEngagementEvent } from "./handleEngagementEvent";

jest.mock("../links/handleUrl");

const storyMessageData = { event_type: "new_story_published", story_id: "1" };
const storyDestination = { name: "LinkingScreen", params: { storyId: "1" } };
const action = { actionType: "navigation", navigationType: "screen" };
const deepLink = "kestoriaapp://?routeName=PodcastShowDetail&showId=2";

beforeEach(() => {
  jest.clearAllMocks();
  engagementCalls.length = 0;
});
const getLoggedEvents = () => engagementCalls.map(({ args: [eventName] }) => eventName);

test.each([
  [
    "a push notification",
    { name: "pushClicked", payload: { moengage: { screenData: storyMessageData } } },
    storyDestination,
    "moengage_push_clicked",
  ],
  [
    "a push notification whose link the SDK opens",
    { name: "pushClicked", payload: { gcm_webUrl: deepLink } },
    null,
    "moengage_push_clicked",
  ],
  [
    "a campaign",
    { name: "inAppCampaignClicked", action: { ...action, keyValuePair: storyMessageData } },
    storyDestination,
    "inapp_clicked",
  ],
  [
    "a campaign for a tab",
    { name: "inAppCampaignClicked", action: { ...action, keyValuePair: { routeName: "Podcast" } } },
    { name: "Podcast", params: { routeName: "Podcast" } },
    "inapp_clicked",
  ],
  ["any other click", { name: "inAppCampaignClicked", action: { actionType: "share" } }, null, undefined],
] as const)("%s is logged, and opens its destination", async (_, engagementEvent, destination, loggedEvent) => {
  handleEngagementEvent(engagementEvent);
  await Promise.resolve();
  expect(jest.mocked(openWhenHomeReady).mock.calls).toEqual(destination ? [[destination]] : []);
  expect(getLoggedEvents()).toEqual(loggedEvent ? [loggedEvent] : []);
});

test("a campaign's link opens like any link", () => {
  handleEngagementEvent({
    name: "inAppCampaignClicked",
    action: { actionType: "navigation", navigationType: "deep_linking", navigationUrl: deepLink },
  });
  expect(handleUrl).toHaveBeenCalledWith(deepLink);
});
