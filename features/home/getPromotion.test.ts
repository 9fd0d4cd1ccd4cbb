import { getPromotion } from "./getPromotion";

test.each([
  ["a guest", [false, false], [], "login"],
  ["a user who is logged in at one service only", [true, false], [], undefined],
  ["a user without a subscription", [true, true], [], "subscribe"],
  ["a user whose subscriptions are still loading", [true, true], undefined, undefined],
  ["a subscriber with an expired subscription, too", [true, true], ["expired", "active"], undefined],
  ["a user whose new subscription is pending", [true, true], ["expired", "pending"], undefined],
  ["a user whose subscription has expired", [true, true], ["expired"], "expiry"],
] as const)("%s", (_, [isLoggedIn, isAXLoggedIn], statuses, promotion) => {
  expect(getPromotion({ isLoggedIn, isAXLoggedIn, subscriptions: statuses?.map((status) => ({ status })) })).toBe(
    promotion,
  );
});

test("a user who has cancelled a subscription that hasn’t ended yet", () => {
  const subscriptions = [{ status: "cancelled", active: true }];
  expect(getPromotion({ isLoggedIn: true, isAXLoggedIn: true, subscriptions })).toBeUndefined();
});
