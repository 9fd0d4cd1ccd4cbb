import { Pressable, StyleSheet, View } from "react-native";

import { DONT_SHOW_VIEW_ALL_COLLECTIONS } from "../../data/config/content";
import type { CmsCollection } from "../../data/records/collection";
import { useTranslation } from "../../i18n/useTranslation";
import { VoiceOverElement } from "../../platform/accessibility/VoiceOverElement";
import { useFontStyleHooks } from "../../theme/useFontStyleHooks";
import { useSpacing } from "../../theme/useSpacing";
import { useTheme } from "../../theme/useTheme";
import { PressableOpacity } from "../PressableOpacity";
import { Title } from "../Title";
import { GetIcon } from "../icons/GetIcon";
import { Text } from "../text/Text";
import { getTextLanguageProps } from "../text/getTextLanguageProps";

interface CollectionHeaderProps {
  collection: Partial<CmsCollection>;
  /** Replaces the collection's name. */
  title?: string;
  /** Accessibility hint of the "View all" button. */
  hint?: string;
  /** Called when the user presses the title or "View all". */
  onTitlePress?: (pressedItem: { collection: Partial<CmsCollection> }) => void;
}

/** Collection title with a "View all" button. */
export function CollectionHeader({
  collection,
  title = collection.name ?? "",
  hint,
  onTitlePress,
}: CollectionHeaderProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { typography } = useFontStyleHooks();
  const { space, minTouchSize } = useSpacing();
  const { slug } = collection;
  const canViewAll = Boolean(slug && !DONT_SHOW_VIEW_ALL_COLLECTIONS.includes(slug));
  const openCollection = () => onTitlePress?.({ collection });

  return (
    // The title can be pressed, too, but screen readers only need the button.
    <Pressable
      accessible={false}
      tabIndex={-1}
      disabled={!canViewAll}
      onPress={openCollection}
      style={[styles.row, { minHeight: minTouchSize, gap: space.md, paddingHorizontal: space.lg }]}
    >
      <View style={styles.title}>
        <VoiceOverElement accessibilityRole="header" {...getTextLanguageProps(title)}>
          <Title value={title} />
        </VoiceOverElement>
      </View>
      {canViewAll ? (
        <PressableOpacity
          accessibilityLabel={t("frontPage:viewAllOf", { title })}
          accessibilityHint={hint ?? t("frontPage:viewAllHint", { title: collection.name })}
          onPress={openCollection}
          hitSlop={{ left: 25, top: 10, bottom: 10 }}
          style={[styles.button, { minHeight: minTouchSize, gap: space.xs }]}
        >
          <Text variant="medium.h8">{t("common:ViewAll")}</Text>
          {GetIcon("chevron-right|Feather", colors.ACCENT.accent11, { exact: typography.medium.h4.fontSize })}
        </PressableOpacity>
      ) : null}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center" },
  title: { flex: 1 },
  button: { flexDirection: "row", alignItems: "center" },
});
