import type { PropsWithChildren } from "react";

import { useRhythm } from "../../theme/useRhythm";
import { useWindowSizes } from "../../theme/useWindowSizes";
import { SkeletonPlaceholder } from "../loading/SkeletonPlaceholder";
import { WithScreenStates } from "../loading/WithScreenStates";

const { Item } = SkeletonPlaceholder;

function StripSkeleton() {
  const { wp, isLandscape } = useWindowSizes();
  const { space, corner } = useRhythm();
  const line = { height: space.apart, borderRadius: corner.small };
  return (
    <SkeletonPlaceholder>
      <Item flexDirection="row" overflow="hidden" gap={space.apart} paddingLeft={space.edge} marginTop={space.part}>
        {Array.from({ length: isLandscape ? 4 : 3 }, (_, card) => (
          <Item key={card} width={wp(isLandscape ? 30 : 46)} flexShrink={0} gap={space.near}>
            <Item width="100%" aspectRatio={16 / 9} borderRadius={corner.small} />
            <Item width="100%" {...line} />
            <Item width="60%" {...line} />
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

/** Story cards side by side under their heading, or the shape of them. Without a story nothing of it is left. */
export const WithRelatedStoriesScreenStates = (props: WithRelatedStoriesScreenStatesProps) => (
  <WithScreenStates {...props} renderLoadingState={() => <StripSkeleton />} renderEmptyState={() => null} />
);
