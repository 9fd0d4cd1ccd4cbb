import { CollectionRow } from "../../../components/collection/CollectionRow";
import { editionStories } from "../../../components/collection/editionStories";
import type { RowProps } from "../../../components/collection/RowProps";
import { HeroStoryCard } from "../../../components/story/HeroStoryCard";
import { Strip } from "../../../components/Strip";
import { useTranslation } from "../../../i18n/useTranslation";
import { useWindowSizes } from "../../../theme/useWindowSizes";

/** Big cards side by side. */
export function AppStorySlider({ collection = {}, data, onCardPress, onPlay, onTitlePress, isFirst }: RowProps) {
  const { language } = useTranslation();
  const { wp, isLandscape } = useWindowSizes();
  const stories = editionStories(collection.slug, data, language);
  if (!stories.length) return null;

  return (
    <CollectionRow collection={collection} onTitlePress={onTitlePress}>
      <Strip width={wp(isLandscape ? 44 : 84)}>
        {stories.map((item, index) => (
          <HeroStoryCard
            key={item.id}
            scroll
            noBorder
            story={item.story}
            isFirst={isFirst && !index}
            onCardPress={() => onCardPress?.({ story: item })}
            onPlay={onPlay}
          />
        ))}
      </Strip>
    </CollectionRow>
  );
}
