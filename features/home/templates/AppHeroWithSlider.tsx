import { View } from "react-native";

import { CollectionRow } from "../../../components/collection/CollectionRow";
import { editionStories } from "../../../components/collection/editionStories";
import type { RowProps } from "../../../components/collection/RowProps";
import { SafetyNet } from "../../../components/SafetyNet";
import { HeroStoryCard } from "../../../components/story/HeroStoryCard";
import { ThumbStoryScroll } from "../../../components/story/ThumbStoryScroll";
import { useTranslation } from "../../../i18n/useTranslation";
import { useRhythm } from "../../../theme/useRhythm";

/** A big card over small ones side by side. */
export function AppHeroWithSlider({ collection = {}, data, onCardPress, onPlay, onTitlePress, isFirst }: RowProps) {
  const { language } = useTranslation();
  const { space } = useRhythm();
  const [hero, ...others] = editionStories(collection.slug, data, language).slice(0, 4);
  if (!hero) return null;

  return (
    <CollectionRow collection={collection} onTitlePress={onTitlePress}>
      <View style={{ gap: space.edge }}>
        <View style={{ paddingHorizontal: space.edge }}>
          <SafetyNet shows={hero}>
            <HeroStoryCard
              story={hero.story}
              noBorder
              isFirst={isFirst}
              onCardPress={() => onCardPress?.({ story: hero })}
              onPlay={onPlay}
            />
          </SafetyNet>
        </View>
        {others.length ? <ThumbStoryScroll data={others} onCardPress={onCardPress} onPlay={onPlay} /> : null}
      </View>
    </CollectionRow>
  );
}
