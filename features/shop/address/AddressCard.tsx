import { StyleSheet, View } from "react-native";

import { Button } from "../../../components/Button";
import { Press } from "../../../components/Press";
import { Text } from "../../../components/text/Text";
import type { ShippingAddress } from "../../../data/records/shop";
import { useTranslation } from "../../../i18n/useTranslation";
import { useRhythm } from "../../../theme/useRhythm";
import { useTheme } from "../../../theme/useTheme";
import { AddressLines, addressName } from "./AddressLines";

type Handle = (asked: { address: ShippingAddress }) => void;

export interface AddressHandlers {
  onDeleteAddress: Handle;
  onAddEditAddress: (asked?: { address?: ShippingAddress }) => void;
  onUpdateDefault: Handle;
  onSelectAddress: Handle;
}

interface AddressCardProps extends AddressHandlers {
  address: ShippingAddress;
  /** One of several to choose from, in place of a page of the address book. */
  isSelectAddress: boolean;
  isSelected: boolean;
}

export function AddressCard({ address, isSelectAddress, isSelected, ...handlers }: AddressCardProps) {
  const { onDeleteAddress, onAddEditAddress, onUpdateDefault, onSelectAddress } = handlers;
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { space, corner, touch } = useRhythm();
  const name = addressName(address);

  return (
    <View
      style={{
        padding: space.apart,
        gap: space.near,
        borderWidth: 1,
        borderRadius: corner.card,
        borderColor: colors.border,
      }}
    >
      {isSelectAddress ? (
        <Press
          accessibilityRole="radio"
          accessibilityLabel={`Select Address: ${name}`}
          accessibilityHint="Press this to select the address"
          aria-checked={isSelected}
          onPress={() => onSelectAddress({ address })}
          style={[styles.choice, { gap: space.apart }]}
        >
          <View style={[styles.radio, { borderColor: isSelected ? colors.red : colors.NEUTRAL.neutral11 }]}>
            {isSelected ? <View style={[styles.on, { backgroundColor: colors.red }]} /> : null}
          </View>
          <View style={styles.lines}>
            <AddressLines address={address} />
          </View>
        </Press>
      ) : (
        <AddressLines address={address} />
      )}
      {isSelectAddress || address.is_default ? null : (
        <Press
          accessibilityLabel={`Make Default Address: ${name}`}
          accessibilityHint="Press this to make this address the default"
          onPress={() => onUpdateDefault({ address })}
          style={[styles.link, { minHeight: touch }]}
        >
          <Text set="semiBold.note" tone="signal">
            {t("settings:MakeDefault")}
          </Text>
        </Press>
      )}
      <View style={[styles.buttons, { gap: space.apart }]}>
        {isSelectAddress ? null : (
          <View style={styles.button}>
            <Button
              border
              value={t("settings:Remove")}
              accessibilityLabel={`Remove Address: ${name}`}
              accessibilityHint="Double-Select to remove the address"
              onClick={() => onDeleteAddress({ address })}
            />
          </View>
        )}
        <View style={styles.button}>
          <Button
            border
            value={t("settings:Edit")}
            accessibilityLabel={`Edit Address: ${name}`}
            accessibilityHint="Double-Select to edit the address"
            onClick={() => onAddEditAddress({ address })}
          />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  choice: { flexDirection: "row", alignItems: "center" },
  lines: { flexShrink: 1 },
  radio: { width: 22, height: 22, borderRadius: 11, borderWidth: 2, alignItems: "center", justifyContent: "center" },
  on: { width: 12, height: 12, borderRadius: 6 },
  link: { alignSelf: "flex-start", justifyContent: "center" },
  buttons: { flexDirection: "row" },
  button: { flexGrow: 1, flexBasis: 0, maxWidth: "50%" },
});
