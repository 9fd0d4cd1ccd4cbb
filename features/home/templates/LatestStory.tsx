import { View } from "react-native";

import { HorizontalScroll } from "../../../components/HorizontalScroll";
import type { CollectionTemplateProps } from "../../../components/collection/CollectionTemplateProps";
import { ListStoryCard } from "../../../components/story/ListStoryCard";
import type { StoryItem } from "../../../data/records/collection";
import { useWindowSizes } from "../../../theme/useWindowSizes";

interface StoryColumnsProps extends Pick<CollectionTemplateProps, "onCardPress" | "onPlay"> {
  /** Columns of the scroll view. Each column is a list of stories. */
  stories?: readonly (readonly StoryItem[])[];
}

/** Shows the latest stories as cards, in columns that scroll horizontally. */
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
