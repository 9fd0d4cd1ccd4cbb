import { useState } from "react";

import type { ShippingAddress } from "../../../data/records/shop";
import { request } from "../../../data/store/request";
import { createAddressBookUpdate, hasId } from "./addressBook";

interface DeleteAddressCallbacks {
  onDeleteAddressSuccess?(response: { message?: string; data: unknown }): void;
  onDeleteAddressError?(failure: { errors?: unknown; message: string }): void;
}

export function useDeleteAddressHook({ onDeleteAddressSuccess, onDeleteAddressError }: DeleteAddressCallbacks = {}) {
  const [isDeleting, setIsDeleting] = useState(false);

  async function onDeleteAddress(id: ShippingAddress["id"]) {
    setIsDeleting(true);
    const { success, failure } = await request("DELETE_ADDRESS_API", {
      request: { params: { id } },
      callback: {
        successCallback: () =>
          createAddressBookUpdate((addresses) => addresses.filter((existingAddress) => !hasId(id)(existingAddress))),
      },
    });
    setIsDeleting(false);
    if (success) onDeleteAddressSuccess?.({ message: success.message, data: success.data.data });
    if (failure) onDeleteAddressError?.({ errors: failure.errors, message: failure.message });
  }

  return { onDeleteAddress, deleteAddressLoader: isDeleting };
}
