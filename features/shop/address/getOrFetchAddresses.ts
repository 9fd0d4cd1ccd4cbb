import { request } from "../../../data/store/request";
import { getStoreState } from "../../../data/store/storeState";
import { ADDRESSES_PER_PAGE } from "./useAddressHook";

/** Returns the addresses from the app's state, or fetches them. Null if the request fails. */
export async function getOrFetchAddresses() {
  const addressSlice = getStoreState().GET_USER_ADDRESSES_API;
  if (addressSlice?.lastUpdated) return (addressSlice.data as { items?: readonly unknown[] } | undefined)?.items ?? [];
  const { success } = await request("GET_USER_ADDRESSES_API", {
    request: { query: { page: 1, items: ADDRESSES_PER_PAGE } },
    task: { name: "Callback-Handler", callback: ({ newData }) => ({ data: newData }) },
  });
  return success ? (success.data.data?.items ?? []) : null;
}
