import { StyleSheet, View } from "react-native";

import type { CmsCollection } from "../../data/records/collection";
import { useTranslation } from "../../i18n/useTranslation";
import { useFontSizeName } from "../../theme/useFontSizeName";
import { useSpacing } from "../../theme/useSpacing";
import { useTheme } from "../../theme/useTheme";
import { PressableOpacity } from "../PressableOpacity";
import { Text } from "../text/Text";
import { CoverImageCard } from "./CoverImageCard";

interface SpecialCoverageCardProps {
  collection: CmsCollection;
  onTitlePress?: () => void;
  /** True to hide the summary of the story series. */
  toHideSubCollectionSummary?: boolean;
}

/** Card of a story series with its cover image. */
export function SpecialCoverageCard({
  collection,
  onTitlePress,
  toHideSubCollectionSummary,
}: SpecialCoverageCardProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { space, corner } = useSpacing();
  const titleFontSizeName = useFontSizeName({ Small: "h6", Regular: "h5", Large: "h2" });
  const { name, summary } = collection;
  const color = colors.NEUTRAL.neutral12;

  return (
    <PressableOpacity
      accessibilityLabel={
        summary ? t("frontPage:seriesWithSummary", { name, summary }) : t("frontPage:series", { name })
      }
      onPress={onTitlePress}
      style={[styles.card, { backgroundColor: colors.secondaryBg, borderRadius: corner.small }]}
    >
      <CoverImageCard collection={collection} style={styles.cover} />
      <View style={{ padding: space.md, gap: space.sm }}>
        <Text numberOfLines={1} variant={`semiBold.${titleFontSizeName}`} style={{ color }}>
          {name}
        </Text>
        {summary && !toHideSubCollectionSummary ? (
          <Text variant="semiBold.note" style={{ color }}>
            {summary}
          </Text>
        ) : null}
      </View>
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  card: { flexGrow: 1, overflow: "hidden" },
  cover: { width: "100%", aspectRatio: 16 / 9 },
});
