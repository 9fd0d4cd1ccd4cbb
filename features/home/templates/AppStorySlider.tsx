import { HorizontalScroll } from "../../../components/HorizontalScroll";
import { CollectionRow } from "../../../components/collection/CollectionRow";
import type { CollectionTemplateProps } from "../../../components/collection/CollectionTemplateProps";
import { getEditionStories } from "../../../components/collection/getEditionStories";
import { HeroStoryCard } from "../../../components/story/HeroStoryCard";
import { useTranslation } from "../../../i18n/useTranslation";
import { useWindowSizes } from "../../../theme/useWindowSizes";

/** Home screen row that shows stories as large cards in a horizontal scroll view. */
export function AppStorySlider({
  collection = {},
  data,
  onCardPress,
  onPlay,
  onTitlePress,
  isFirst,
}: CollectionTemplateProps) {
  const { language } = useTranslation();
  const { wp, isLandscape } = useWindowSizes();
  const stories = getEditionStories(collection.slug, data, language);
  if (!stories.length) return null;

  return (
    <CollectionRow collection={collection} onTitlePress={onTitlePress}>
      <HorizontalScroll itemWidth={wp(isLandscape ? 44 : 84)}>
        {stories.map((storyItem, index) => (
          <HeroStoryCard
            key={storyItem.id}
            scroll
            noBorder
            story={storyItem.story}
            isFirst={isFirst && !index}
            onCardPress={() => onCardPress?.({ story: storyItem })}
            onPlay={onPlay}
          />
        ))}
      </HorizontalScroll>
    </CollectionRow>
  );
}
