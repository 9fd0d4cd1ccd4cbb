import * as appConfig from "../appConfig";

const { subscriptionPlans, studentSubscriptionPlans, giftSubscriptionPlans, kestoValdraPlans, PlayerGradients } =
  appConfig;

test("no two plan cards share a plan", () => {
  const catalogues = [subscriptionPlans, studentSubscriptionPlans, giftSubscriptionPlans];
  const ids = [...catalogues.flatMap((catalogue) => Object.values(catalogue).flat()), ...kestoValdraPlans].map(
    ({ planId }) => planId,
  );
  expect(new Set(ids).size).toBe(ids.length);
  expect(ids.filter((id) => !/^\d{4}$/.test(id))).toEqual([]);
});

test("every show with a private feed has its colours", () => {
  expect(appConfig.podcastShows.filter(({ id }) => !PlayerGradients[id]?.length)).toEqual([]);
});

test("a tier earns merchandise under the title that its card shows", () => {
  const titles = [...appConfig.KESTO_VALDRA_PLAN_CONFIG, ...appConfig.LEGAL_FUND_PLAN_CONFIG].map(({ title }) => title);
  expect(titles.filter((title) => !(title in appConfig.subscriptionMerchandise))).toEqual([]);
});
