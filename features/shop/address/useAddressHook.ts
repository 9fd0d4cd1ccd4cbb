import type { ShippingAddress } from "../../../data/records/shop";
import { useAnswer } from "../../../data/store/useAnswer";

const none: { items?: readonly ShippingAddress[]; next_page?: number } = {};
/** As many come at a time. */
export const ADDRESS_PAGE = 20;

/** The reader's delivery addresses. */
export function useAddressHook() {
  const { answer, load, loadMore, isRefresh } = useAnswer("GET_USER_ADDRESSES_API", {
    empty: none,
    pages: { size: ADDRESS_PAGE },
    ask: ({ page }) => ({ request: { query: { page, items: ADDRESS_PAGE } } }),
  });
  return { addressList: answer.data.items ?? [], answer, getAddressList: load, loadMore, isRefresh };
}
