import { act, renderHook } from "@testing-library/react-native";

import { groupCampaigns } from "../../data/campaigns/campaignLists";
import { resetStoreState } from "../../data/store/storeState";
import { fakeServices } from "../../data/testing/fakeServices";
import { waitForStoreUpdate } from "../../data/testing/waitForStoreUpdate";
import { campaigns } from "../../sandbox/content/campaigns";
import { testFollowsSettings } from "../../theme/testing/testFollowsSettings";
import { KestoValdraSubsLayout } from "./KestoValdraSubsLayout";
import { useKestoValdraCollectionHook } from "./useKestoValdraCollectionHook";

jest.setTimeout(20_000); // the first render loads the shared modules
const services = fakeServices();
const doNothing = () => undefined;

testFollowsSettings(
  <KestoValdraSubsLayout
    {...groupCampaigns(campaigns).valdraCampaigns}
    summary={groupCampaigns(campaigns).summary}
    collectionInfo={{ title: "Kesto Valdra", summary: "Paid for by readers", coverImageUrl: "" }}
    headerStory={{ id: "a", type: "story", story: { id: "a" } }}
    footerStories={[{ id: "b", headline: "A story" }]}
    subCollectionLoader={false}
    onCardPress={doNothing}
    onKestoCardPress={doNothing}
    onJoinKestoValdra={doNothing}
  />,
);

test.each([
  ["its child", { valdra: ["one"], one: [] }, ["valdra", "one"]],
  ["its innermost first child", { valdra: ["one", "other"], one: ["two"], two: [] }, ["valdra", "one", "two"]],
  ["the last one before a cycle", { valdra: ["one"], one: ["two"], two: ["one"] }, ["valdra", "one", "two"]],
  ["itself, if it only contains itself", { valdra: ["valdra"] }, ["valdra"]],
] as const)("shows the stories of %s, and requests each collection once", async (_, childSlugs, requestedSlugs) => {
  resetStoreState([]);
  services.received.length = 0;
  const { result, unmount } = renderHook(() => useKestoValdraCollectionHook());
  await act(() => services.flushPromises());
  for (let i = 0; i < 5; i++) {
    const request = services.received[i];
    const slug = request?.url.split("/").at(-1)?.split("?")[0] as keyof typeof childSlugs | undefined;
    if (!request || !slug) break;
    const collections = (childSlugs[slug] as readonly string[]).map((name) => ({
      type: "collection",
      id: name,
      slug: name,
    }));
    const story = { type: "story", id: slug, story: { id: slug } };
    await act(() => request.respond({ data: { slug, items: [...collections, story] } }));
    await act(async () => {
      await waitForStoreUpdate();
      await services.flushPromises();
    });
  }
  expect(services.received.map(({ url }) => url.split("/").at(-1))).toEqual(requestedSlugs);
  const expectedStories = requestedSlugs.length > 1 ? [{ id: requestedSlugs.at(-1) }] : [];
  expect(result.current.footerStories).toEqual(expectedStories);
  unmount();
});
