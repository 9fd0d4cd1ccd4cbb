import { AxiosError, type AxiosResponse } from "axios";

import { authStorage } from "../storage/authStorage";
import { actions } from "../store/actions";
import { getDashboard, resetDashboard } from "../store/dashboardState";
import { fakeServices } from "../testing/fakeServices";
import { clearCredentials } from "./credentials";
import { renewSession } from "./renewSession";
import { restoreSession } from "./restoreSession";
import { setSession } from "./session";
import { upsertAxProfile } from "./upsertAxProfile";

const services = fakeServices();
const asha = { id: 7, name: "Asha", "verification-status": "email" };
const named = { data: { data: { member: asha } } };
const token = (name: string) => ({ headers: { "x-integration-token": name } });
const record = { data: { code: 900, data: { user_id: 70 } } };
const paths = () => services.received.map(({ url }) => new URL(url).pathname.split("/").filter(Boolean).at(-1));

beforeEach(async () => {
  resetDashboard([]);
  await clearCredentials();
  services.received.length = 0;
  await authStorage.setCookie("qt-auth=asha");
  await authStorage.setAxJWTToken("old");
  setSession({ isLoggedIn: true, isAXLoggedIn: true, isSubscribbedUser: true, profile: asha });
});

test("whoever needs the session renewed joins the renewal that runs, and finds it done afterwards", async () => {
  const [start, home] = [renewSession({ force: true }), renewSession()];
  for (const answer of [named, token("new"), record]) await (await services.last()).respond(answer);
  expect(await Promise.all([start, home, renewSession()])).toEqual(Array(3).fill({ isComplete: true }));
  expect(paths()).toEqual(["me", "4", "users"]);
  expect(getDashboard()).toMatchObject({ isAXLoggedIn: true, axProfile: { user_id: 70 } });
});

test.each([
  ["a refusal", { status: 401 }, { isLoggedIn: false, needsLogin: true }],
  [
    "an account that isn't verified",
    { data: { data: { member: { id: 7 } } } },
    { isLoggedIn: false, needsLogin: true },
  ],
  ["a record that may not be seen", { status: 403 }, { isLoggedIn: true, needsLogin: true }],
  ["too many requests", { status: 429 }, { isLoggedIn: true, needsLogin: false }],
  ["a service that fails", { status: 503 }, { isLoggedIn: true, needsLogin: false }],
  ["a page for maintenance", { data: "<h1>Back soon</h1>" }, { isLoggedIn: true, needsLogin: false }],
  ["an answer that names nobody", { data: {} }, { isLoggedIn: true, needsLogin: false }],
])("%s in place of the member's record", async (_, answer, { isLoggedIn, needsLogin }) => {
  const renewal = renewSession({ force: true });
  await (await services.last()).respond(answer);
  expect(Boolean((await renewal).needsLogin)).toBe(needsLogin);
  expect(getDashboard()).toMatchObject({ isLoggedIn, isAXLoggedIn: isLoggedIn, isSubscribbedUser: isLoggedIn });
  expect(await authStorage.getCookie()).toBe(isLoggedIn ? "qt-auth=asha" : "");
});

test("changes of the reader's record that wait for their answer get it, whatever else changes it meanwhile", async () => {
  const waiting = [upsertAxProfile({ student_identify_id: "student-1" }), upsertAxProfile()];
  await services.flushPromises();
  actions.CREATE_AX_USER_PROFILE_API_CALL({ request: { payload: { user_name: "Asha" } } });
  for (let count = 0; count < 4; count++) await (await services.last()).respond(record);
  expect(await Promise.all(waiting)).toMatchObject([{ success: {} }, { success: {} }]);
  const student = { student_identify_id: "student-1" };
  expect(services.received.map(({ body }) => body)).toEqual([student, { user_name: "Asha" }, student, undefined]);
});

test("what still waits to be changed when its reader leaves doesn't reach the next one's record", async () => {
  const waiting = [upsertAxProfile(), upsertAxProfile({ student_identify_id: "student-1" })];
  await services.flushPromises();
  await clearCredentials();
  await authStorage.setAxJWTToken("birju");
  await (await services.last()).respond(record);
  await services.flushPromises();
  expect(services.received).toHaveLength(1);
  expect(await waiting[1]).toEqual({ isCancelled: true });
});

test("a start without the session's cookie restores nobody", async () => {
  await authStorage.setCookie("");
  resetDashboard([]);
  expect(await restoreSession()).toBe(false);
  expect(getDashboard()).toMatchObject({ isLoggedIn: false, profile: {} });
  await authStorage.setCookie("qt-auth=asha");
  expect(await restoreSession()).toBe(true);
  expect(getDashboard()).toMatchObject({ isLoggedIn: true, isSubscribbedUser: true, profile: asha });
});

test("what a token that has run out was refused for is asked once more with a new one", async () => {
  const successCallback = jest.fn();
  actions.ADD_STORY_TO_BOOKMARK_API_CALL({ request: { payload: { story_id: "a" } }, callback: { successCallback } });
  const refused = await services.last();
  const response = { status: 401, data: { error: "Not logged in" }, config: refused.config } as AxiosResponse;
  await refused.fail(new AxiosError("", "", refused.config, null, response));
  await (await services.last()).respond(token("new"));
  const again = await services.last();
  expect(again).toMatchObject({ url: refused.url, body: { story_id: "a" } });
  expect(again.config.headers.get("Authorization")).toBe("Bearer new");
  await again.respond(record);
  expect(successCallback).toHaveBeenCalledTimes(1);
});
