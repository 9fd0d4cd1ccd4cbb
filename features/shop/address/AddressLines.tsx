import { View } from "react-native";

import { Text } from "../../../components/text/Text";
import type { ShippingAddress } from "../../../data/records/shop";
import { useRhythm } from "../../../theme/useRhythm";

export const recipientName = ({ first_name, last_name }: ShippingAddress) => `${first_name} ${last_name}`;

/** An address as it stands on a parcel. */
export function AddressLines({ address }: { address: ShippingAddress }) {
  const { flat_no, full_address, pincode, city, state, mobile_number } = address;
  const { space } = useRhythm();
  return (
    <View style={{ gap: space.close }}>
      <Text set="medium.text">{recipientName(address)}</Text>
      {[`${flat_no} ${full_address}`, `Pincode : ${pincode}`, `${city} ${state}`, `Mobile : ${mobile_number}`].map(
        (line) => (
          <Text key={line} set="regular.note" tone="quiet">
            {line}
          </Text>
        ),
      )}
    </View>
  );
}
