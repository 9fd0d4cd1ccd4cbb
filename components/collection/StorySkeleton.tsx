import { View } from "react-native";

import { useSpacing } from "../../theme/useSpacing";
import { useWindowSizes } from "../../theme/useWindowSizes";
import { SkeletonPlaceholder } from "../loading/SkeletonPlaceholder";

const { Item } = SkeletonPlaceholder;

interface StorySkeletonProps {
  /** Adds a section title. */
  hasTitle?: boolean;
  /** False for lists without a large first card. */
  hasLead?: boolean;
  rows?: number;
}

/** Skeleton of a large card and the rows below it. */
export function StorySkeleton({ hasTitle = false, hasLead = true, rows = 0 }: StorySkeletonProps) {
  const { wp, isLandscape } = useWindowSizes();
  const { space, corner, minTouchSize } = useSpacing();
  const borderRadius = corner.small;
  const line = { height: space.md, borderRadius };
  const thumb = wp(isLandscape ? 22 : 35);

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
        {hasLead ? <Item width="100%" aspectRatio={isLandscape ? 32 / 9 : 16 / 9} borderRadius={borderRadius} /> : null}
        {hasLead || hasTitle ? <Item width="94%" {...line} height={space.lg} marginTop={space.md} /> : null}
        {hasLead || hasTitle ? (
          <Item width="60%" {...line} height={space.lg} marginTop={space.sm} marginBottom={space.md} />
        ) : null}
        {Array.from({ length: rows }, (_, row) => (
          <Item key={row} flexDirection="row" gap={space.md} marginTop={space.xl}>
            <Item width={thumb} height={(thumb * 9) / 16} borderRadius={borderRadius} />
            <Item flex={1} gap={space.sm}>
              <Item width="100%" {...line} />
              <Item width="80%" {...line} />
              <Item width="40%" {...line} />
            </Item>
          </Item>
        ))}
      </SkeletonPlaceholder>
    </View>
  );
}
