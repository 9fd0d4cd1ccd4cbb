import type { ShippingAddress } from "../../../data/records/shop";
import { useEndpoint } from "../../../data/store/useEndpoint";

const emptyPage: { items?: readonly ShippingAddress[]; next_page?: number } = {};
export const ADDRESSES_PER_PAGE = 20;

/** Fetches the user's delivery addresses. */
export function useAddressHook() {
  const { result, refetch, loadMore, isRefresh } = useEndpoint("GET_USER_ADDRESSES_API", {
    defaultData: emptyPage,
    pagination: { size: ADDRESSES_PER_PAGE },
    buildCall: ({ page }) => ({ request: { query: { page, items: ADDRESSES_PER_PAGE } } }),
  });
  return { addressList: result.data.items ?? [], result, getAddressList: refetch, loadMore, isRefresh };
}
