import type { CollectionItem } from "../../data/records/collection";
import type { CmsStory } from "../../data/records/story";
import { useWindowSizes } from "../../theme/useWindowSizes";
import { HorizontalScroll } from "../HorizontalScroll";
import type { PlayStoryHandler } from "./StoryPlayButton";
import { ThumbStory } from "./ThumbStory";

type Stories =
  { isRelatedStory: true; data?: readonly CmsStory[] } | { isRelatedStory?: false; data?: readonly CollectionItem[] };

type ThumbStoryScrollProps = Stories & {
  onCardPress?: (pressed: { story: CmsStory }) => void;
  onPlay?: PlayStoryHandler;
};

const getStory = (entry: CmsStory | CollectionItem) => ("story" in entry ? entry.story : (entry as CmsStory));

/** Small cards side by side: of stories, or of a collection's entries. */
export function ThumbStoryScroll({ data = [], onCardPress, onPlay }: ThumbStoryScrollProps) {
  const { wp, isLandscape } = useWindowSizes();
  return (
    <HorizontalScroll width={wp(isLandscape ? 30 : 46)}>
      {data.map((entry) => (
        <ThumbStory
          key={entry.id}
          story={getStory(entry)}
          onCardPress={() => onCardPress?.({ story: getStory(entry) })}
          onPlay={onPlay}
        />
      ))}
    </HorizontalScroll>
  );
}
