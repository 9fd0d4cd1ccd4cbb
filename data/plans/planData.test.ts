import { request } from "../store/request";
import { fakeServices } from "../testing/fakeServices";
import { getOrFetchGroups } from "./planData";

const platform = fakeServices();
const respond = async (subscription_groups: object[]) =>
  (await platform.last()).respond({ data: { subscription_groups } });

test("campaigns that the front page has shown don't pass for the plans", async () => {
  void request("GET_CAMPAIGN_LIST_API", { request: { query: {} } });
  await respond([{ id: 5, subscription_plans: [{ id: 5011 }] }]);
  const asked = getOrFetchGroups();
  await respond([{ id: 1, subscription_plans: [{ id: 11 }] }]);
  expect(await asked).toMatchObject([{ id: 1 }]);
});

test("two who wait for the plans both get them", async () => {
  const asked = [getOrFetchGroups(), getOrFetchGroups()];
  await respond([{ id: 1, subscription_plans: [{ id: 11 }] }]);
  expect(await Promise.all(asked)).toMatchObject([[{ id: 1 }], [{ id: 1 }]]);
  expect(platform.received).toHaveLength(1);
});
