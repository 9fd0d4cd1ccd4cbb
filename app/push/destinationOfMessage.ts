import { GIFT_SUBSCRIPTION_ROUTE } from "../../data/config/features";
import { isRouteName, screenFor } from "../../data/records/routes";
import { encodeShopifyItem } from "../../data/utilities/encodeShopifyItem";
import type { PushMessage } from "../../platform/vendors/pushMessaging";
import type { Destination } from "../links/destinationOf";

export type MessageData = PushMessage["data"];

function productPage({ product_id, admin_graphql_api_id }: MessageData): Destination {
  const productId = encodeShopifyItem({ type: "Product", id: product_id, graphqlUrl: admin_graphql_api_id });
  return product_id && productId ? { name: "KestoProductDetails", params: { productId } } : { name: "KestoStore" };
}

const episode = ({ podcast_id }: MessageData) =>
  podcast_id ? { name: "PodcastEpisodeDetail", params: { episodeId: podcast_id } } : null;

const story = ({ story_id }: MessageData) =>
  story_id ? { name: "LinkingScreen", params: { storyId: story_id } } : null;

const order = ({ order_status_url }: MessageData) =>
  order_status_url
    ? { name: "ShopifyOrderDetail", params: { orderDetailUrl: order_status_url } }
    : { name: "StorePurchase" };

/** Where a message of a kind leads; one that lacks what its kind is about may still name a screen. */
const kinds: Readonly<Record<string, (data: MessageData) => Destination | null>> = {
  new_podcast_published: episode,
  new_story_published: story,
  featured_stories: story,
  subscription_expired: () => ({ name: "Subscribe" }),
  shopify_order_creation: order,
  shopify_order_payment: order,
  shopify_order_fullfillment: order,
  gift_subscrption_remainder: () => ({ name: GIFT_SUBSCRIPTION_ROUTE }),
  new_product_added: productPage,
};

function namedScreen(data: MessageData): Destination | null {
  const { routeName, product_id } = data;
  if (!isRouteName(routeName)) return null;
  if (routeName !== "KestoProductDetails") return { name: screenFor(routeName), params: data };
  const { name, params } = productPage(product_id ? { product_id } : {});
  return params ? { name, params: { ...data, ...params } } : { name };
}

/** The screen that a tapped message opens, if any. */
export function destinationOfMessage(data: MessageData): Destination | null {
  const { event_type = "" } = data;
  const opens = Object.hasOwn(kinds, event_type) ? kinds[event_type] : undefined;
  return opens?.(data) ?? namedScreen(data);
}
