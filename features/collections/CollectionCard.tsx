import { StyleSheet } from "react-native";

import { PressableOpacity } from "../../components/PressableOpacity";
import { Title } from "../../components/Title";
import { CoverImageCard } from "../../components/collection/CoverImageCard";
import type { CmsCollection } from "../../data/records/collection";
import { useTranslation } from "../../i18n/useTranslation";
import { useSpacing } from "../../theme/useSpacing";

interface CollectionCardProps {
  collection: CmsCollection;
  onCardPress: () => void;
}

export function CollectionCard({ collection, onCardPress }: CollectionCardProps) {
  const { t } = useTranslation();
  const { space, corner } = useSpacing();
  return (
    <PressableOpacity
      accessibilityLabel={collection.name}
      accessibilityHint={t("frontPage:collectionHint")}
      onPress={onCardPress}
      style={{ gap: space.md }}
    >
      <Title value={collection.name} removeSideBar />
      <CoverImageCard collection={collection} style={[styles.cover, { borderRadius: corner.small }]} />
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({ cover: { width: "100%", aspectRatio: 16 / 9 } });
