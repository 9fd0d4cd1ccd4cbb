import { getPromotion } from "./getPromotion";

test.each([
  ["a guest", [false, false], [], "login"],
  ["a reader that one service alone knows", [true, false], [], undefined],
  ["a reader without a subscription", [true, true], [], "subscribe"],
  ["a reader who may be a subscriber", [true, true], undefined, undefined],
  ["a subscriber with an old subscription besides", [true, true], ["expired", "active"], undefined],
  ["a reader whose new subscription is on its way", [true, true], ["expired", "pending"], undefined],
  ["a reader whose subscription has ended", [true, true], ["expired"], "expiry"],
] as const)("%s", (_reader, [isLoggedIn, isAXLoggedIn], statuses, promotion) => {
  expect(getPromotion({ isLoggedIn, isAXLoggedIn, subscriptions: statuses?.map((status) => ({ status })) })).toBe(
    promotion,
  );
});
