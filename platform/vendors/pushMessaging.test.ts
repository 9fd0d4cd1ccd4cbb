import { fakeNotifications } from "../testing/fakeNotifications";
import { pushMessaging } from "./pushMessaging";

const createNotification = (identifier: string, trigger: object | null, data: object = {}) => ({
  request: { identifier, content: { title: "New story", body: null, data }, trigger },
});
const data = { event_type: "new_story_published", story_id: "1" };

test.each([
  ["iOS", createNotification("1", { type: "push", payload: { ...data, aps: { alert: {} } } })],
  ["Android while the app is open", createNotification("2", { type: "push", remoteMessage: { data } })],
  ["Android after a tap", createNotification("3", { type: "push", remoteMessage: null }, data)],
])("reads the data of a notification on %s", (_, notification) => {
  const listener = jest.fn();
  const unsubscribe = pushMessaging.subscribe(listener);
  fakeNotifications.arrive(notification);
  expect(listener).toHaveBeenCalledWith({ data, notification: { title: "New story", body: undefined } });
  unsubscribe();
});

test("shares a permission request that is still pending", async () => {
  const pendingRequest = pushMessaging.requestPermission();
  expect(pushMessaging.requestPermission()).toBe(pendingRequest);
  expect(await pendingRequest).toBe(true);
  expect(pushMessaging.requestPermission()).not.toBe(pendingRequest);
});

test("reports the tap that launched the app once, even if the phone repeats it", () => {
  const tappedNotification = createNotification("4", null, data);
  fakeNotifications.lastTap = { notification: tappedNotification };
  const listener = jest.fn();
  const unsubscribe = pushMessaging.subscribeToTaps(listener);
  fakeNotifications.tap(tappedNotification);
  expect(listener).toHaveBeenCalledTimes(1);
  expect(fakeNotifications.lastTap).toBeNull();
  unsubscribe();
});
