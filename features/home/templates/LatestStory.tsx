import { View } from "react-native";

import type { RowProps } from "../../../components/collection/RowProps";
import { ListStoryCard } from "../../../components/story/ListStoryCard";
import { Strip } from "../../../components/Strip";
import type { StoryItem } from "../../../data/records/collection";
import { useWindowSizes } from "../../../theme/useWindowSizes";

interface LatestStoryProps extends Pick<RowProps, "onCardPress" | "onPlay"> {
  stories?: readonly (readonly StoryItem[])[];
}

/** Columns of stories side by side. */
export function LatestStory({ stories = [], onCardPress, onPlay }: LatestStoryProps) {
  const { wp, isLandscape } = useWindowSizes();
  return (
    <Strip width={wp(isLandscape ? 44 : 84)}>
      {stories.map((column, index) => (
        <View key={index}>
          {column.map((item, place) => (
            <ListStoryCard
              key={`${item.id} ${place}`}
              story={item.story}
              noBorder={place === column.length - 1}
              onCardPress={() => onCardPress?.({ story: item })}
              onPlay={onPlay}
            />
          ))}
        </View>
      ))}
    </Strip>
  );
}
