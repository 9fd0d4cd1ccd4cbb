import { StyleSheet, View } from "react-native";

import { PressableOpacity } from "../../../components/PressableOpacity";
import { GetIcon } from "../../../components/icons/GetIcon";
import { Text } from "../../../components/text/Text";
import { onOpenUrl } from "../../../data/utilities/onOpenUrl";
import { useTranslation } from "../../../i18n/useTranslation";
import { useSpacing } from "../../../theme/useSpacing";
import { useTheme } from "../../../theme/useTheme";
import type { ElementProps } from "./ElementProps";

const documentTypes: readonly (string | undefined)[] = [
  "application/pdf",
  "application/msword",
  "application/vnd.openxmlformats-officedocument.wordprocessingml.document",
];

/** Shows an attached file, which opens outside the app. */
export function StoryAttachment({ element }: Pick<ElementProps, "element">) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { space, corner, minTouchSize } = useSpacing();
  const { url, "file-name": fileName, "content-type": contentType } = element;
  if (!url) return null;
  const borderStyle = { borderWidth: 1, borderColor: colors.red, borderRadius: corner.small };
  return (
    <View style={[styles.row, { gap: space.md }]}>
      <View style={[styles.centred, borderStyle, { width: minTouchSize, height: minTouchSize }]}>
        {documentTypes.includes(contentType)
          ? GetIcon("file-document-outline|MaterialCommunityIcons", colors.red, 26)
          : null}
      </View>
      <Text variant="medium.h8" style={styles.name}>
        {fileName}
      </Text>
      <PressableOpacity
        accessibilityLabel={t("story:previewFile")}
        onPress={() => void onOpenUrl({ url })}
        style={[styles.centred, borderStyle, { minHeight: minTouchSize, paddingHorizontal: space.md }]}
      >
        <Text variant="medium.h8" tone="signal">
          {t("story:preview")}
        </Text>
      </PressableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center" },
  centred: { alignItems: "center", justifyContent: "center" },
  name: { flex: 1, minWidth: 0 },
});
