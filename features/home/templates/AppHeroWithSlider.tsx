import { View } from "react-native";

import { SectionErrorBoundary } from "../../../components/SectionErrorBoundary";
import { CollectionRow } from "../../../components/collection/CollectionRow";
import type { CollectionTemplateProps } from "../../../components/collection/CollectionTemplateProps";
import { getEditionStories } from "../../../components/collection/getEditionStories";
import { HeroStoryCard } from "../../../components/story/HeroStoryCard";
import { ThumbStoryScroll } from "../../../components/story/ThumbStoryScroll";
import { useTranslation } from "../../../i18n/useTranslation";
import { useSpacing } from "../../../theme/useSpacing";

/** Shows a large card above a horizontal scroll view of small ones. */
export function AppHeroWithSlider({
  collection = {},
  data,
  onCardPress,
  onPlay,
  onTitlePress,
  isFirst,
}: CollectionTemplateProps) {
  const { language } = useTranslation();
  const { space } = useSpacing();
  const [hero, ...otherStories] = getEditionStories(collection.slug, data, language).slice(0, 4);
  if (!hero) return null;

  return (
    <CollectionRow collection={collection} onTitlePress={onTitlePress}>
      <View style={{ gap: space.lg }}>
        <View style={{ paddingHorizontal: space.lg }}>
          <SectionErrorBoundary resetKey={hero}>
            <HeroStoryCard
              story={hero.story}
              noBorder
              isFirst={isFirst}
              onCardPress={() => onCardPress?.({ story: hero })}
              onPlay={onPlay}
            />
          </SectionErrorBoundary>
        </View>
        {otherStories.length ? (
          <ThumbStoryScroll data={otherStories} onCardPress={onCardPress} onPlay={onPlay} />
        ) : null}
      </View>
    </CollectionRow>
  );
}
