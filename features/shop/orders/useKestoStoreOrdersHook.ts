import type { StoreOrder } from "../../../data/records/shop";
import { useAnswer } from "../../../data/store/useAnswer";

const none: readonly StoreOrder[] = [];

/** What the reader has ordered at the merch store. */
export function useKestoStoreOrdersHook() {
  const { answer, load, isRefresh } = useAnswer("GET_SHOPIFY_ORDERS_LIST_API", { empty: none, ask: () => ({}) });
  return { kestoStoreOrders: answer.data, answer, load, isRefresh };
}
