import { encodeShopifyItem } from "../../data/utilities/encodeShopifyItem";
import { getMessageDestination, type MessageData } from "./getMessageDestination";

const encodedProductId = encodeShopifyItem({ type: "Product", id: "7" });
const discountMessage = { event_type: "discount", routeName: "GiftSubscription" };
const productMessage = { routeName: "KestoProductDetails", product_id: "7" };

test.each<[MessageData, object | null]>([
  [
    { event_type: "new_podcast_published", podcast_id: "e1" },
    { name: "PodcastEpisodeDetail", params: { episodeId: "e1" } },
  ],
  [
    { event_type: "featured_stories", story_id: "s1" },
    { name: "LinkingScreen", params: { storyId: "s1" } },
  ],
  [{ event_type: "new_story_published" }, null],
  [
    { event_type: "shopify_order_payment", order_status_url: "u" },
    { name: "ShopifyOrderDetail", params: { orderDetailUrl: "u" } },
  ],
  [{ event_type: "shopify_order_payment" }, { name: "StorePurchase" }],
  [
    { event_type: "new_product_added", product_id: "7" },
    { name: "KestoProductDetails", params: { productId: encodedProductId } },
  ],
  [{ event_type: "new_product_added" }, { name: "KestoStore" }],
  [productMessage, { name: "KestoProductDetails", params: { ...productMessage, productId: encodedProductId } }],
  [{ routeName: "KestoProductDetails" }, { name: "KestoStore" }],
  [discountMessage, { name: "GiftSubscriptionIAP", params: discountMessage }],
  [{ routeName: "Podcast" }, null],
  [{ event_type: "constructor" }, null],
])("%j opens %j", (data, destination) => {
  expect(getMessageDestination(data)).toEqual(destination);
});
