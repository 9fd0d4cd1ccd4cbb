import { View } from "react-native";

import { HorizontalScroll } from "../../../components/HorizontalScroll";
import type { CollectionTemplateProps } from "../../../components/collection/CollectionTemplateProps";
import { ListStoryCard } from "../../../components/story/ListStoryCard";
import type { StoryItem } from "../../../data/records/collection";
import { useWindowSizes } from "../../../theme/useWindowSizes";

interface StoryColumnsProps extends Pick<CollectionTemplateProps, "onCardPress" | "onPlay"> {
  /** The columns, each with its stories. */
  stories?: readonly (readonly StoryItem[])[];
}

/** Shows columns of story cards in a horizontal scroll view. */
export function LatestStory({ stories = [], onCardPress, onPlay }: StoryColumnsProps) {
  const { wp, isLandscape } = useWindowSizes();
  return (
    <HorizontalScroll itemWidth={wp(isLandscape ? 44 : 84)}>
      {stories.map((column, index) => (
        <View key={index}>
          {column.map((item, rowIndex) => (
            <ListStoryCard
              key={`${item.id} ${rowIndex}`}
              story={item.story}
              noBorder={rowIndex === column.length - 1}
              onCardPress={() => onCardPress?.({ story: item })}
              onPlay={onPlay}
            />
          ))}
        </View>
      ))}
    </HorizontalScroll>
  );
}
