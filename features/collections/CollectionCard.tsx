import { StyleSheet } from "react-native";

import { CoverImageCard } from "../../components/collection/CoverImageCard";
import { Press } from "../../components/Press";
import { Title } from "../../components/Title";
import type { CmsCollection } from "../../data/records/collection";
import { useTranslation } from "../../i18n/useTranslation";
import { useRhythm } from "../../theme/useRhythm";

interface CollectionCardProps {
  collection: CmsCollection;
  onCardPress: () => void;
}

/** A collection by its name and cover. */
export function CollectionCard({ collection, onCardPress }: CollectionCardProps) {
  const { t } = useTranslation();
  const { space, corner } = useRhythm();
  return (
    <Press
      accessibilityLabel={collection.name}
      accessibilityHint={t("frontPage:collectionHint")}
      onPress={onCardPress}
      style={{ gap: space.apart }}
    >
      <Title value={collection.name} removeSideBar />
      <CoverImageCard collection={collection} style={[styles.cover, { borderRadius: corner.small }]} />
    </Press>
  );
}

const styles = StyleSheet.create({ cover: { width: "100%", aspectRatio: 16 / 9 } });
