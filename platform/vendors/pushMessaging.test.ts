import { fakeNotifications } from "../testing/fakeNotifications";
import { pushMessaging } from "./pushMessaging";

const notification = (identifier: string, trigger: object | null, data: object = {}) => ({
  request: { identifier, content: { title: "New story", body: null, data }, trigger },
});
const data = { event_type: "new_story_published", story_id: "1" };

test.each([
  ["an iPhone", notification("1", { type: "push", payload: { ...data, aps: { alert: {} } } })],
  ["Android with the app open", notification("2", { type: "push", remoteMessage: { data } })],
  ["Android after a tap", notification("3", { type: "push", remoteMessage: null }, data)],
])("the data of a message is found where %s keeps it", (_, given) => {
  const arrived = jest.fn();
  const stop = pushMessaging.subscribe(arrived);
  fakeNotifications.arrive(given);
  expect(arrived).toHaveBeenCalledWith({ data, notification: { title: "New story", body: undefined } });
  stop();
});

test("whoever asks for the permission while the reader is asked waits for the same answer", async () => {
  const question = pushMessaging.requestPermission();
  expect(pushMessaging.requestPermission()).toBe(question);
  expect(await question).toBe(true);
  expect(pushMessaging.requestPermission()).not.toBe(question);
});

test("the tap that started the app is told once, also when the phone repeats it", () => {
  const first = notification("4", null, data);
  fakeNotifications.lastTap = { notification: first };
  const tapped = jest.fn();
  const stop = pushMessaging.subscribeToTaps(tapped);
  fakeNotifications.tap(first);
  expect(tapped).toHaveBeenCalledTimes(1);
  expect(fakeNotifications.lastTap).toBeNull();
  stop();
});
