import { StyleSheet } from "react-native";

import { PressableOpacity } from "../../components/PressableOpacity";
import { Sheet } from "../../components/overlay/Sheet";
import { Text, type TextVariant } from "../../components/text/Text";
import { useTranslation } from "../../i18n/useTranslation";
import { useSpacing } from "../../theme/useSpacing";

/** Text sizes for reader mode. `title` and `paragraph` are in points. `labelVariant` styles the option's own label. */
export const readerFontOptions = [
  { name: "Small", value: "Smalls", title: 20, paragraph: 14, labelVariant: "regular.h10" },
  { name: "Regular", value: "Regulars", title: 25, paragraph: 19, labelVariant: "regular.h8" },
  { name: "Large", value: "Larges", title: 30, paragraph: 24, labelVariant: "regular.h5" },
] as const satisfies readonly { labelVariant: TextVariant; [field: string]: unknown }[];

export type FontSizeOption = (typeof readerFontOptions)[number];

interface FontSizeSheetProps {
  visible: boolean;
  onClose: () => void;
  onSelect: (option: FontSizeOption) => void;
}

export function FontSizeSheet({ visible, onClose, onSelect }: FontSizeSheetProps) {
  const { t } = useTranslation();
  const { minTouchSize } = useSpacing();
  return (
    <Sheet visible={visible} title={t("reader:fontSize")} onClose={onClose}>
      {readerFontOptions.map((option) => {
        const name = t(`menu:${option.name}`);
        return (
          <PressableOpacity
            key={option.value}
            accessibilityLabel={name}
            accessibilityHint={t("reader:sizeHint", { size: name })}
            onPress={() => onSelect(option)}
            style={[styles.size, { minHeight: minTouchSize }]}
          >
            <Text variant={option.labelVariant}>{name}</Text>
          </PressableOpacity>
        );
      })}
    </Sheet>
  );
}

const styles = StyleSheet.create({ size: { justifyContent: "center" } });
