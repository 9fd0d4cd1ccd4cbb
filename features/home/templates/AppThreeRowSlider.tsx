import { CollectionRow } from "../../../components/collection/CollectionRow";
import type { CollectionTemplateProps } from "../../../components/collection/CollectionTemplateProps";
import { getEditionStories } from "../../../components/collection/getEditionStories";
import { columnizeData } from "../../../data/utilities/lists";
import { useTranslation } from "../../../i18n/useTranslation";
import { useTheme } from "../../../theme/useTheme";
import { LatestStory } from "./LatestStory";

/** Home screen row that shows stories in columns of three. */
export function AppThreeRowSlider({
  collection = {},
  data,
  onCardPress,
  onPlay,
  onTitlePress,
}: CollectionTemplateProps) {
  const { language } = useTranslation();
  const { colors } = useTheme();
  const stories = getEditionStories(collection.slug, data, language);
  if (!stories.length) return null;

  return (
    <CollectionRow collection={collection} onTitlePress={onTitlePress} backgroundColor={colors.secondaryBg}>
      <LatestStory stories={columnizeData(stories, 3)} onCardPress={onCardPress} onPlay={onPlay} />
    </CollectionRow>
  );
}
