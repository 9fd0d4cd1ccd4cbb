import { View } from "react-native";

import { Text } from "../../../components/text/Text";
import type { ShippingAddress } from "../../../data/records/shop";
import { useSpacing } from "../../../theme/useSpacing";

/** Of what an address has: old ones lack some fields. */
const joinParts = (parts: readonly (string | undefined)[], between = " ") => parts.filter(Boolean).join(between);

const recipientName = ({ first_name, last_name }: ShippingAddress) => joinParts([first_name, last_name]);
const street = ({ flat_no, full_address }: ShippingAddress) => joinParts([flat_no, full_address]);

/** An address in one line, to tell it from others. */
export const formatAddress = (address: ShippingAddress) =>
  joinParts([recipientName(address), street(address), address.city], ", ");

/** An address as it stands on a parcel. */
export function AddressLines({ address }: { address: ShippingAddress }) {
  const { pincode, city, state, mobile_number } = address;
  const { space } = useSpacing();
  const lines = [
    street(address),
    pincode && `Pincode : ${pincode}`,
    joinParts([city, state]),
    mobile_number && `Mobile : ${mobile_number}`,
  ];
  return (
    <View style={{ gap: space.xs }}>
      <Text variant="medium.text">{recipientName(address)}</Text>
      {lines.filter(Boolean).map((line) => (
        <Text key={line} variant="regular.note" tone="quiet">
          {line}
        </Text>
      ))}
    </View>
  );
}
