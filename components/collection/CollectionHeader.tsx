import { Pressable, StyleSheet, View } from "react-native";

import { DONT_SHOW_VIEW_ALL_COLLECTIONS } from "../../data/config/content";
import type { CmsCollection } from "../../data/records/collection";
import { useTranslation } from "../../i18n/useTranslation";
import { useFontStyleHooks } from "../../theme/useFontStyleHooks";
import { useSpacing } from "../../theme/useSpacing";
import { useTheme } from "../../theme/useTheme";
import { PressableOpacity } from "../PressableOpacity";
import { Title } from "../Title";
import { GetIcon } from "../icons/GetIcon";
import { Text } from "../text/Text";

interface CollectionHeaderProps {
  collection: Partial<CmsCollection>;
  /** In place of the collection's name. */
  title?: string;
  /** What the control beside the title does. */
  hint?: string;
  onTitlePress?: (pressed: { collection: Partial<CmsCollection> }) => void;
}

/** A row's title and the way to all that its collection holds. */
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
  const hasMore = Boolean(slug && !DONT_SHOW_VIEW_ALL_COLLECTIONS.includes(slug));
  const openAll = () => onTitlePress?.({ collection });

  return (
    // Beside the control the title answers to a finger too. Screen readers have the control.
    <Pressable
      accessible={false}
      tabIndex={-1}
      disabled={!hasMore}
      onPress={openAll}
      style={[styles.row, { minHeight: minTouchSize, gap: space.md, paddingHorizontal: space.lg }]}
    >
      <View style={styles.title}>
        <Title value={title} />
      </View>
      {hasMore ? (
        <PressableOpacity
          accessibilityLabel={t("frontPage:viewAllOf", { title })}
          accessibilityHint={hint ?? t("frontPage:viewAllHint", { title: collection.name })}
          onPress={openAll}
          hitSlop={{ left: 25, top: 10, bottom: 10 }}
          style={[styles.control, { minHeight: minTouchSize, gap: space.xs }]}
        >
          <Text variant="medium.h8">{t("common:ViewAll")}</Text>
          {GetIcon("chevron-right|Feather", colors.ACCENT.accent11, typography.medium.h4.fontSize)}
        </PressableOpacity>
      ) : null}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center" },
  title: { flex: 1 },
  control: { flexDirection: "row", alignItems: "center" },
});
