import { StyleSheet } from "react-native";

import { Sheet } from "../../components/overlay/Sheet";
import { Press } from "../../components/Press";
import { Text, type TextSet } from "../../components/text/Text";
import { useTranslation } from "../../i18n/useTranslation";
import { useRhythm } from "../../theme/useRhythm";

/** Sizes of the letters, in points; each choice shows its own. */
export const readerFontOptions = [
  { name: "Small", value: "Smalls", title: 20, paragraph: 14, set: "regular.h10" },
  { name: "Regular", value: "Regulars", title: 25, paragraph: 19, set: "regular.h8" },
  { name: "Large", value: "Larges", title: 30, paragraph: 24, set: "regular.h5" },
] as const satisfies readonly { set: TextSet; [field: string]: unknown }[];

export type ReaderSize = (typeof readerFontOptions)[number];

interface ReaderSizesProps {
  visible: boolean;
  onClose: () => void;
  onChoose: (size: ReaderSize) => void;
}

export function ReaderSizes({ visible, onClose, onChoose }: ReaderSizesProps) {
  const { t } = useTranslation();
  const { touch } = useRhythm();
  return (
    <Sheet visible={visible} title={t("reader:fontSize")} onClose={onClose}>
      {readerFontOptions.map((size) => {
        const name = t(`menu:${size.name}`);
        return (
          <Press
            key={size.value}
            accessibilityLabel={name}
            accessibilityHint={t("reader:sizeHint", { size: name })}
            onPress={() => onChoose(size)}
            style={[styles.size, { minHeight: touch }]}
          >
            <Text set={size.set}>{name}</Text>
          </Press>
        );
      })}
    </Sheet>
  );
}

const styles = StyleSheet.create({ size: { justifyContent: "center" } });
