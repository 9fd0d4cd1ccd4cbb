import { StyleSheet, View } from "react-native";

import { GetIcon } from "../../components/icons/GetIcon";
import { Press } from "../../components/Press";
import { Text } from "../../components/text/Text";
import type { MenuItem } from "../../data/records/site";
import { useRhythm } from "../../theme/useRhythm";
import { useTheme } from "../../theme/useTheme";
import { entryIcon } from "./entryIcons";
import { MenuSection } from "./MenuSection";
import { useMenuLevels } from "./useMenuLevels";

interface MenuGroupProps {
  title: string;
  entries: readonly MenuItem[];
  onPress: (entry: MenuItem) => void;
}

/** A heading of the outlet's menu, with its entries two to a line. */
export function MenuGroup({ title, entries, onPress }: MenuGroupProps) {
  const { colors } = useTheme();
  const { space, touch } = useRhythm();
  const { entry: level } = useMenuLevels();

  return (
    <MenuSection title={title}>
      <View style={styles.entries}>
        {entries.map((entry) => (
          <Press
            key={entry.id}
            accessibilityLabel={`${entry.title} screen`}
            accessibilityHint={`Press to navigate to ${entry.title}`}
            onPress={() => onPress(entry)}
            style={[
              styles.entry,
              { minHeight: touch, gap: space.near, paddingVertical: space.near, paddingRight: space.near },
            ]}
          >
            {GetIcon(entryIcon(entry), colors.ACCENT.accent11, 20)}
            <Text set={`regular.${level}`} style={styles.title}>
              {entry.title}
            </Text>
          </Press>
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
