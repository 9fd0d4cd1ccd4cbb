import type { StoreOrder } from "../../../data/records/shop";
import { useEndpoint } from "../../../data/store/useEndpoint";

const noOrders: readonly StoreOrder[] = [];

/** Fetches the user's orders in the shop of Kestoria ("Kesto"). */
export function useKestoStoreOrdersHook() {
  const { result, refetch, isRefresh } = useEndpoint("GET_SHOPIFY_ORDERS_LIST_API", {
    defaultData: noOrders,
    buildCall: () => ({}),
  });
  return { kestoStoreOrders: result.data, result, refetch, isRefresh };
}
