import type { PropsWithChildren } from "react";

import { useSpacing } from "../../theme/useSpacing";
import { useWindowSizes } from "../../theme/useWindowSizes";
import { SkeletonPlaceholder } from "../loading/SkeletonPlaceholder";
import { WithScreenStates } from "../loading/WithScreenStates";

const { Item } = SkeletonPlaceholder;

function StoryCardRowSkeleton() {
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

interface RelatedStoriesWrapperProps extends PropsWithChildren {
  loading?: boolean;
  isEmpty?: boolean;
}

/** Wraps the list of related stories. Renders a skeleton while they load, and nothing if there are none. */
export const WithRelatedStoriesScreenStates = (props: RelatedStoriesWrapperProps) => (
  <WithScreenStates {...props} renderLoadingState={() => <StoryCardRowSkeleton />} renderEmptyState={() => null} />
);
