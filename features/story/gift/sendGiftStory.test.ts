import { setSession } from "../../../data/session/session";
import { getStoreState, resetStoreState } from "../../../data/store/storeState";
import { fakeServices } from "../../../data/testing/fakeServices";
import { sendGiftStory } from "./sendGiftStory";

const services = fakeServices();
const details = { senderName: "Asha", recipentName: "Ravi", email: "ravi@home.example", messageText: "" };
const success = { code: 900, data: {}, message: "Story sent" };

test.each([
  ["decrements the gifts left", { data: success }, 3, true, 2],
  ["decrements a number that is a string", { data: success }, "3", true, 2],
  ["leaves an unknown number alone", { data: success }, undefined, true, undefined],
  ["accepts a response without a code", { data: { data: {} } }, 3, true, 2],
  ["fails if an error comes with HTTP 200", { data: { code: 500, error: "None left" } }, 3, false, 3],
  ["fails if the service refuses the gift", { status: 403, data: { error: "None left" } }, 3, false, 3],
])("%s", async (_, response, giftsLeftBefore, isSuccess, giftsLeftAfter) => {
  resetStoreState([]);
  setSession({ axProfile: { user_id: 1, story_limit_left: giftsLeftBefore } });
  const result = sendGiftStory({ id: "a", slug: "b/c" }, details);
  await (await services.last()).respond(response);
  const { success, failure } = await result;
  expect([Boolean(success), failure?.message]).toEqual([isSuccess, isSuccess ? undefined : "None left"]);
  expect(getStoreState().axProfile.story_limit_left).toBe(giftsLeftAfter);
});
