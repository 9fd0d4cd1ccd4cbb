import { act, renderHook } from "@testing-library/react-native";

import { sortCampaigns } from "../../data/campaigns/campaignLists";
import { resetDashboard } from "../../data/store/dashboardState";
import { fakeServices } from "../../data/testing/fakeServices";
import { waitForStoreUpdate } from "../../data/testing/waitForStoreUpdate";
import { campaigns } from "../../sandbox/content/campaigns";
import { testFollowsSettings } from "../../theme/testing/testFollowsSettings";
import { KestoValdraSubsLayout } from "./KestoValdraSubsLayout";
import { useKestoValdraCollectionHook } from "./useKestoValdraCollectionHook";

jest.setTimeout(20_000); // the first to be drawn loads what all draw
const services = fakeServices();
const nothing = () => undefined;

testFollowsSettings(
  <KestoValdraSubsLayout
    {...sortCampaigns(campaigns).valdraCampaigns}
    summary={sortCampaigns(campaigns).summary}
    collectionInfo={{ title: "Kesto Valdra", summary: "Paid for by readers", coverImageUrl: "" }}
    headerStory={{ id: "a", type: "story", story: { id: "a" } }}
    footerStories={[{ id: "b", headline: "A story" }]}
    subCollectionLoader={false}
    onCardPress={nothing}
    onKestoCardPress={nothing}
    onJoinKestoValdra={nothing}
  />,
);

test.each([
  ["a collection within it", { valdra: ["one"], one: [] }, ["valdra", "one"]],
  ["the last of several", { valdra: ["one", "other"], one: ["two"], two: [] }, ["valdra", "one", "two"]],
  ["one that leads back", { valdra: ["one"], one: ["two"], two: ["one"] }, ["valdra", "one", "two"]],
  ["itself alone", { valdra: ["valdra"] }, ["valdra"]],
] as const)("the programme's stories come from %s, each asked for once", async (_, within, asked) => {
  resetDashboard([]);
  services.received.length = 0;
  const { result, unmount } = renderHook(() => useKestoValdraCollectionHook());
  await act(() => services.settled());
  for (let i = 0; i < 5; i++) {
    const request = services.received[i];
    const slug = request?.url.split("/").at(-1)?.split("?")[0] as keyof typeof within | undefined;
    if (!request || !slug) break;
    const collections = (within[slug] as readonly string[]).map((name) => ({
      type: "collection",
      id: name,
      slug: name,
    }));
    const story = { type: "story", id: slug, story: { id: slug } };
    await act(() => request.respond({ data: { slug, items: [...collections, story] } }));
    await act(async () => {
      await waitForStoreUpdate();
      await services.settled();
    });
  }
  expect(services.received.map(({ url }) => url.split("/").at(-1))).toEqual(asked);
  const last = asked.length > 1 ? [{ id: asked.at(-1) }] : [];
  expect(result.current.footerStories).toEqual(last);
  unmount();
});
