import { StyleSheet } from "react-native";

import { PressableOpacity } from "../../components/PressableOpacity";
import { Sheet } from "../../components/overlay/Sheet";
import { Text, type TextVariant } from "../../components/text/Text";
import { useTranslation } from "../../i18n/useTranslation";
import { useSpacing } from "../../theme/useSpacing";

/**
 * Font sizes that the user can choose. `title` and `paragraph` are the sizes in the article, in points. `optionVariant`
 * is the text style of the option in this sheet.
 */
export const readerFontOptions = [
  { name: "Small", value: "Smalls", title: 20, paragraph: 14, optionVariant: "regular.h10" },
  { name: "Regular", value: "Regulars", title: 25, paragraph: 19, optionVariant: "regular.h8" },
  { name: "Large", value: "Larges", title: 30, paragraph: 24, optionVariant: "regular.h5" },
] as const satisfies readonly { optionVariant: TextVariant; [field: string]: unknown }[];

export type ReaderFontSize = (typeof readerFontOptions)[number];

interface FontSizeSheetProps {
  visible: boolean;
  onClose: () => void;
  onSelect: (size: ReaderFontSize) => void;
}

export function FontSizeSheet({ visible, onClose, onSelect }: FontSizeSheetProps) {
  const { t } = useTranslation();
  const { minTouchSize } = useSpacing();
  return (
    <Sheet visible={visible} title={t("reader:fontSize")} onClose={onClose}>
      {readerFontOptions.map((size) => {
        const name = t(`menu:${size.name}`);
        return (
          <PressableOpacity
            key={size.value}
            accessibilityLabel={name}
            accessibilityHint={t("reader:sizeHint", { size: name })}
            onPress={() => onSelect(size)}
            style={[styles.size, { minHeight: minTouchSize }]}
          >
            <Text variant={size.optionVariant}>{name}</Text>
          </PressableOpacity>
        );
      })}
    </Sheet>
  );
}

const styles = StyleSheet.create({ size: { justifyContent: "center" } });
