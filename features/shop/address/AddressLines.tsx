import { View } from "react-native";

import { Text } from "../../../components/text/Text";
import type { ShippingAddress } from "../../../data/records/shop";
import { useSpacing } from "../../../theme/useSpacing";

/** Skips empty parts, since old addresses lack some fields. */
const joinParts = (parts: readonly (string | undefined)[], separator = " ") => parts.filter(Boolean).join(separator);

const getRecipientName = ({ first_name, last_name }: ShippingAddress) => joinParts([first_name, last_name]);
const getStreet = ({ flat_no, full_address }: ShippingAddress) => joinParts([flat_no, full_address]);

/** Formats an address in one line. */
export const formatAddress = (address: ShippingAddress) =>
  joinParts([getRecipientName(address), getStreet(address), address.city], ", ");

export function AddressLines({ address }: { address: ShippingAddress }) {
  const { pincode, city, state, mobile_number } = address;
  const { space } = useSpacing();
  const lines = [
    getStreet(address),
    pincode && `Pincode : ${pincode}`,
    joinParts([city, state]),
    mobile_number && `Mobile : ${mobile_number}`,
  ];
  return (
    <View style={{ gap: space.xs }}>
      <Text variant="medium.text">{getRecipientName(address)}</Text>
      {lines.filter(Boolean).map((line) => (
        <Text key={line} variant="regular.note" tone="quiet">
          {line}
        </Text>
      ))}
    </View>
  );
}
