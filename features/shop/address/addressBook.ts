import type { ShippingAddress } from "../../../data/records/shop";
import type { AimedTask } from "../../../data/store/callOptions";
import { own } from "../../../data/store/fields";
import { rowsOf } from "../../../data/store/pages";

type Change = (addresses: readonly ShippingAddress[]) => readonly ShippingAddress[];

/** Changes the addresses that the phone holds, whichever screen shows them. */
export const inAddressBook = (change: Change): { tasks: readonly AimedTask[] } => ({
  tasks: [
    {
      updateDataReducerKey: "GET_USER_ADDRESSES_API",
      task: {
        name: "Callback-Handler",
        callback: ({ oldData }) => ({
          data: { ...(oldData as object), items: change(rowsOf(oldData) as readonly ShippingAddress[]) },
        }),
      },
    },
  ],
});

export const isAddress = (id: unknown) => (address: ShippingAddress) => String(own(address, "id")) === String(id);
