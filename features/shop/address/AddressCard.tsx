import { StyleSheet, View } from "react-native";

import { Button } from "../../../components/Button";
import { PressableOpacity } from "../../../components/PressableOpacity";
import { Text } from "../../../components/text/Text";
import type { ShippingAddress } from "../../../data/records/shop";
import { useTranslation } from "../../../i18n/useTranslation";
import { useSpacing } from "../../../theme/useSpacing";
import { useTheme } from "../../../theme/useTheme";
import { AddressLines, formatAddress } from "./AddressLines";

type AddressHandler = (options: { address: ShippingAddress }) => void;

export interface AddressHandlers {
  onDeleteAddress: AddressHandler;
  onAddEditAddress: (options?: { address?: ShippingAddress }) => void;
  /** Makes the address the default one. */
  onUpdateDefault: AddressHandler;
  onSelectAddress: AddressHandler;
}

interface AddressCardProps extends AddressHandlers {
  address: ShippingAddress;
  /** True while the user selects a delivery address. Each address is then a radio button. */
  isSelectAddress: boolean;
  /** True if the radio button of this address is on. */
  isSelected: boolean;
}

export function AddressCard({ address, isSelectAddress, isSelected, ...handlers }: AddressCardProps) {
  const { onDeleteAddress, onAddEditAddress, onUpdateDefault, onSelectAddress } = handlers;
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { space, corner, scale, minTouchSize } = useSpacing();
  const addressText = formatAddress(address);

  return (
    <View
      style={{
        padding: space.md,
        gap: space.sm,
        borderWidth: 1,
        borderRadius: corner.card,
        borderColor: colors.border,
      }}
    >
      {isSelectAddress ? (
        <PressableOpacity
          accessibilityRole="radio"
          accessibilityLabel={`Select Address: ${addressText}`}
          accessibilityHint="Press this to select the address"
          aria-checked={isSelected}
          onPress={() => onSelectAddress({ address })}
          style={[styles.radioRow, { gap: space.md }]}
        >
          <View
            style={[
              styles.radio,
              { width: scale(22), height: scale(22) },
              { borderColor: isSelected ? colors.red : colors.NEUTRAL.neutral11 },
            ]}
          >
            {isSelected ? (
              <View
                style={[styles.radioDot, { width: scale(12), height: scale(12) }, { backgroundColor: colors.red }]}
              />
            ) : null}
          </View>
          <View style={styles.lines}>
            <AddressLines address={address} />
          </View>
        </PressableOpacity>
      ) : (
        <AddressLines address={address} />
      )}
      {isSelectAddress || address.is_default ? null : (
        <PressableOpacity
          accessibilityLabel={`Make Default Address: ${addressText}`}
          accessibilityHint="Press this to make this address the default"
          onPress={() => onUpdateDefault({ address })}
          style={[styles.link, { minHeight: minTouchSize }]}
        >
          <Text variant="semiBold.note" tone="signal">
            {t("settings:MakeDefault")}
          </Text>
        </PressableOpacity>
      )}
      <View style={[styles.buttons, { gap: space.md }]}>
        {isSelectAddress ? null : (
          <View style={styles.button}>
            <Button
              border
              value={t("settings:Remove")}
              accessibilityLabel={`Remove Address: ${addressText}`}
              accessibilityHint="Double-Select to remove the address"
              onClick={() => onDeleteAddress({ address })}
            />
          </View>
        )}
        <View style={styles.button}>
          <Button
            border
            value={t("settings:Edit")}
            accessibilityLabel={`Edit Address: ${addressText}`}
            accessibilityHint="Double-Select to edit the address"
            onClick={() => onAddEditAddress({ address })}
          />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  radioRow: { flexDirection: "row", alignItems: "center" },
  lines: { flexShrink: 1 },
  radio: { borderRadius: 99, borderWidth: 2, alignItems: "center", justifyContent: "center" },
  radioDot: { borderRadius: 99 },
  link: { alignSelf: "flex-start", justifyContent: "center" },
  buttons: { flexDirection: "row" },
  button: { flexGrow: 1, flexBasis: 0, maxWidth: "50%" },
});
