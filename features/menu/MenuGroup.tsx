import { StyleSheet, View } from "react-native";

import { PressableOpacity } from "../../components/PressableOpacity";
import { GetIcon } from "../../components/icons/GetIcon";
import { Text } from "../../components/text/Text";
import type { MenuItem } from "../../data/records/site";
import { useSpacing } from "../../theme/useSpacing";
import { useTheme } from "../../theme/useTheme";
import { MenuSection } from "./MenuSection";
import { getEntryIcon } from "./getEntryIcon";
import { useMenuFontSizes } from "./useMenuFontSizes";

interface MenuGroupProps {
  title: string;
  entries: readonly MenuItem[];
  onPress: (entry: MenuItem) => void;
}

/** A group of menu entries in two columns. */
export function MenuGroup({ title, entries, onPress }: MenuGroupProps) {
  const { colors } = useTheme();
  const { space, minTouchSize } = useSpacing();
  const { entry: textFontSize } = useMenuFontSizes();

  return (
    <MenuSection title={title}>
      <View style={styles.entries}>
        {entries.map((entry) => (
          <PressableOpacity
            key={entry.id}
            accessibilityLabel={`${entry.title} screen`}
            accessibilityHint={`Press to navigate to ${entry.title}`}
            onPress={() => onPress(entry)}
            style={[
              styles.entry,
              { minHeight: minTouchSize, gap: space.sm, paddingVertical: space.sm, paddingRight: space.sm },
            ]}
          >
            {GetIcon(getEntryIcon(entry), colors.ACCENT.accent11, 20)}
            <Text variant={`regular.${textFontSize}`} style={styles.title}>
              {entry.title}
            </Text>
          </PressableOpacity>
        ))}
      </View>
    </MenuSection>
  );
}

const styles = StyleSheet.create({
  entries: { flexDirection: "row", flexWrap: "wrap" },
  entry: { width: "50%", flexDirection: "row", alignItems: "center" },
  title: { flex: 1 },
});
