import type { PropsWithChildren } from "react";

import { useSpacing } from "../../theme/useSpacing";
import { useWindowSizes } from "../../theme/useWindowSizes";
import { SkeletonPlaceholder } from "../loading/SkeletonPlaceholder";
import { WithScreenStates } from "../loading/WithScreenStates";

const { Item } = SkeletonPlaceholder;

function StoryScrollSkeleton() {
  const { wp, isLandscape } = useWindowSizes();
  const { space, corner } = useSpacing();
  const lineStyle = { height: space.md, borderRadius: corner.small };
  return (
    <SkeletonPlaceholder>
      <Item flexDirection="row" overflow="hidden" gap={space.md} paddingLeft={space.lg} marginTop={space.xl}>
        {Array.from({ length: isLandscape ? 4 : 3 }, (_, cardIndex) => (
          <Item key={cardIndex} width={wp(isLandscape ? 30 : 46)} flexShrink={0} gap={space.sm}>
            <Item width="100%" aspectRatio={16 / 9} borderRadius={corner.small} />
            <Item width="100%" {...lineStyle} />
            <Item width="60%" {...lineStyle} />
          </Item>
        ))}
      </Item>
    </SkeletonPlaceholder>
  );
}

interface WithRelatedStoriesScreenStatesProps extends PropsWithChildren {
  loading?: boolean;
  isEmpty?: boolean;
}

/** Renders its children, or a skeleton while the stories load. Renders nothing if there are none. */
export const WithRelatedStoriesScreenStates = (props: WithRelatedStoriesScreenStatesProps) => (
  <WithScreenStates {...props} renderLoadingState={() => <StoryScrollSkeleton />} renderEmptyState={() => null} />
);
