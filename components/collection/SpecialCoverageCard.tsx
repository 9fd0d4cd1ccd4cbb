import { StyleSheet, View } from "react-native";

import type { CmsCollection } from "../../data/records/collection";
import { useTranslation } from "../../i18n/useTranslation";
import { useReaderLevel } from "../../theme/useReaderLevel";
import { useRhythm } from "../../theme/useRhythm";
import { useTheme } from "../../theme/useTheme";
import { Press } from "../Press";
import { Text } from "../text/Text";
import { CoverImageCard } from "./CoverImageCard";

interface SpecialCoverageCardProps {
  collection: CmsCollection;
  onTitlePress?: () => void;
  toHideSubCollectionSummary?: boolean;
}

/** A series by its cover. */
export function SpecialCoverageCard({
  collection,
  onTitlePress,
  toHideSubCollectionSummary,
}: SpecialCoverageCardProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { space, corner } = useRhythm();
  const nameLevel = useReaderLevel({ Small: "h6", Regular: "h5", Large: "h2" });
  const { name, summary } = collection;
  const color = colors.NEUTRAL.neutral12;

  return (
    <Press
      accessibilityLabel={
        summary ? t("frontPage:seriesWithSummary", { name, summary }) : t("frontPage:series", { name })
      }
      onPress={onTitlePress}
      style={[styles.card, { backgroundColor: colors.secondaryBg, borderRadius: corner.small }]}
    >
      <CoverImageCard collection={collection} style={styles.cover} />
      <View style={{ padding: space.apart, gap: space.near }}>
        <Text numberOfLines={1} set={`semiBold.${nameLevel}`} style={{ color }}>
          {name}
        </Text>
        {summary && !toHideSubCollectionSummary ? (
          <Text set="semiBold.note" style={{ color }}>
            {summary}
          </Text>
        ) : null}
      </View>
    </Press>
  );
}

const styles = StyleSheet.create({
  card: { flexGrow: 1, overflow: "hidden" },
  cover: { width: "100%", aspectRatio: 16 / 9 },
});
