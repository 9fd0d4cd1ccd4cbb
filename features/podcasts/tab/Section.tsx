import type { PropsWithChildren } from "react";
import { StyleSheet, View } from "react-native";

import { PressableOpacity } from "../../../components/PressableOpacity";
import { Title } from "../../../components/Title";
import { Text } from "../../../components/text/Text";
import { useTranslation } from "../../../i18n/useTranslation";
import { useSpacing } from "../../../theme/useSpacing";

interface SectionProps extends PropsWithChildren {
  title: string;
  viewAllLabel?: string;
  onViewAll?: () => void;
}

/** A section of the podcast screen, with a heading. */
export function Section({ title, viewAllLabel, onViewAll, children }: SectionProps) {
  const { t } = useTranslation();
  const { space, minTouchSize } = useSpacing();
  return (
    <View style={{ paddingTop: space.xl, gap: space.md }}>
      <View style={[styles.header, { paddingHorizontal: space.lg }]}>
        <Title value={title} smallFont />
        {onViewAll ? (
          <PressableOpacity
            accessibilityLabel={viewAllLabel}
            onPress={onViewAll}
            style={[styles.viewAll, { minHeight: minTouchSize }]}
          >
            <Text variant="medium.h8" tone="accent" style={styles.link}>
              {t("ViewAll")}
            </Text>
          </PressableOpacity>
        ) : null}
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  viewAll: { justifyContent: "center", marginVertical: -12 }, // enlarges the touch target without moving the text
  link: { textDecorationLine: "underline" },
});
