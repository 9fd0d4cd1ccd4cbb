import { View } from "react-native";

import { useSpacing } from "../../theme/useSpacing";
import { useWindowSizes } from "../../theme/useWindowSizes";
import { SkeletonPlaceholder } from "../loading/SkeletonPlaceholder";

const { Item } = SkeletonPlaceholder;

interface StorySkeletonProps {
  /** Adds a section title. */
  hasTitle?: boolean;
  /** Set to false for lists that don't start with a large card. */
  hasLeadCard?: boolean;
  rowCount?: number;
}

/** Skeleton of a large card and the rows below it. */
export function StorySkeleton({ hasTitle = false, hasLeadCard = true, rowCount = 0 }: StorySkeletonProps) {
  const { wp, isLandscape } = useWindowSizes();
  const { space, corner, minTouchSize } = useSpacing();
  const borderRadius = corner.small;
  const lineStyle = { height: space.md, borderRadius };
  const thumbnailWidth = wp(isLandscape ? 22 : 35);

  return (
    <View style={{ paddingHorizontal: space.lg }}>
      <SkeletonPlaceholder>
        {hasTitle ? (
          <Item
            width="35%"
            height={space.lg}
            borderRadius={borderRadius}
            marginVertical={(minTouchSize - space.lg) / 2}
          />
        ) : null}
        {hasLeadCard ? (
          <Item width="100%" aspectRatio={isLandscape ? 32 / 9 : 16 / 9} borderRadius={borderRadius} />
        ) : null}
        {hasLeadCard || hasTitle ? <Item width="94%" {...lineStyle} height={space.lg} marginTop={space.md} /> : null}
        {hasLeadCard || hasTitle ? (
          <Item width="60%" {...lineStyle} height={space.lg} marginTop={space.sm} marginBottom={space.md} />
        ) : null}
        {Array.from({ length: rowCount }, (_, row) => (
          <Item key={row} flexDirection="row" gap={space.md} marginTop={space.xl}>
            <Item width={thumbnailWidth} height={(thumbnailWidth * 9) / 16} borderRadius={borderRadius} />
            <Item flex={1} gap={space.sm}>
              <Item width="100%" {...lineStyle} />
              <Item width="80%" {...lineStyle} />
              <Item width="40%" {...lineStyle} />
            </Item>
          </Item>
        ))}
      </SkeletonPlaceholder>
    </View>
  );
}
