import { setSession } from "../../../data/session/session";
import { getDashboard, resetDashboard } from "../../../data/store/dashboardState";
import { fakeServices } from "../../../data/testing/fakeServices";
import { sendGiftStory } from "./sendGiftStory";

const services = fakeServices();
const wishes = { senderName: "Asha", recipentName: "Ravi", email: "ravi@home.example", messageText: "" };
const sent = { code: 900, data: {}, message: "Story sent" };

test.each([
  ["sent", { data: sent }, 3, true, 2],
  ["sent with a count as text", { data: sent }, "3", true, 2],
  ["sent while nobody knows the count", { data: sent }, undefined, true, undefined],
  ["sent without a code", { data: { data: {} } }, 3, true, 2],
  ["refused with a good status", { data: { code: 500, error: "None left" } }, 3, false, 3],
  ["refused", { status: 403, data: { error: "None left" } }, 3, false, 3],
])("a gift that is %s", async (_, answer, before, isGiven, after) => {
  resetDashboard([]);
  setSession({ axProfile: { user_id: 1, story_limit_left: before } });
  const given = sendGiftStory({ id: "a", slug: "b/c" }, wishes);
  await (await services.last()).respond(answer);
  const { gift, failure } = await given;
  expect([Boolean(gift), failure?.message]).toEqual([isGiven, isGiven ? undefined : "None left"]);
  expect(getDashboard().axProfile.story_limit_left).toBe(after);
});
