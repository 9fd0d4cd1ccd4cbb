import type { PropsWithChildren } from "react";
import { StyleSheet, View } from "react-native";

import { Press } from "../../../components/Press";
import { Text } from "../../../components/text/Text";
import { Title } from "../../../components/Title";
import { useTranslation } from "../../../i18n/useTranslation";
import { useRhythm } from "../../../theme/useRhythm";

interface SectionProps extends PropsWithChildren {
  title: string;
  viewAllLabel?: string;
  onViewAll?: () => void;
}

/** A part of the Podcast tab under its heading. */
export function Section({ title, viewAllLabel, onViewAll, children }: SectionProps) {
  const { t } = useTranslation();
  const { space, touch } = useRhythm();
  return (
    <View style={{ paddingTop: space.part, gap: space.apart }}>
      <View style={[styles.head, { paddingHorizontal: space.edge }]}>
        <Title value={title} smallFont />
        {onViewAll ? (
          <Press accessibilityLabel={viewAllLabel} onPress={onViewAll} style={[styles.all, { minHeight: touch }]}>
            <Text set="medium.h8" tone="accent" style={styles.link}>
              {t("ViewAll")}
            </Text>
          </Press>
        ) : null}
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  all: { justifyContent: "center", marginVertical: -12 }, // a finger's height, which is no line's
  link: { textDecorationLine: "underline" },
});
