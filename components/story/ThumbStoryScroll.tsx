import type { CollectionItem } from "../../data/records/collection";
import type { CmsStory } from "../../data/records/story";
import { useWindowSizes } from "../../theme/useWindowSizes";
import { HorizontalScroll } from "../HorizontalScroll";
import type { PlayStoryHandler } from "./StoryPlayButton";
import { ThumbStory } from "./ThumbStory";

/** With `isRelatedStory`, `data` contains stories. Otherwise, it contains collection items, each with a story in it. */
type StoriesProps =
  { isRelatedStory: true; data?: readonly CmsStory[] } | { isRelatedStory?: false; data?: readonly CollectionItem[] };

type ThumbStoryScrollProps = StoriesProps & {
  onCardPress?: (pressedCard: { story: CmsStory }) => void;
  onPlay?: PlayStoryHandler;
};

const getStory = (item: CmsStory | CollectionItem) => ("story" in item ? item.story : (item as CmsStory));

/** Horizontal scroll view of thumbnails, which are small story cards. */
export function ThumbStoryScroll({ data = [], onCardPress, onPlay }: ThumbStoryScrollProps) {
  const { wp, isLandscape } = useWindowSizes();
  return (
    <HorizontalScroll itemWidth={wp(isLandscape ? 30 : 46)}>
      {data.map((item) => (
        <ThumbStory
          key={item.id}
          story={getStory(item)}
          onCardPress={() => onCardPress?.({ story: getStory(item) })}
          onPlay={onPlay}
        />
      ))}
    </HorizontalScroll>
  );
}
