import { SkeletonPlaceholder } from "../../../components/loading/SkeletonPlaceholder";
import { useSpacing } from "../../../theme/useSpacing";
import { useWindowSizes } from "../../../theme/useWindowSizes";

const { Item } = SkeletonPlaceholder;

export function ShowCardSkeleton() {
  const { wp, isLandscape } = useWindowSizes();
  const { space, corner, minTouchSize } = useSpacing();
  const borderRadius = corner.small;
  const coverSize = wp(isLandscape ? 20 : 31);
  return (
    <SkeletonPlaceholder>
      <Item flexDirection="row" gap={space.lg}>
        <Item width={coverSize} height={coverSize} borderRadius={borderRadius} />
        <Item flex={1} gap={space.sm}>
          <Item width="90%" height={space.lg} borderRadius={borderRadius} />
          <Item width="100%" height={space.md} borderRadius={borderRadius} />
          <Item width="70%" height={space.md} borderRadius={borderRadius} />
        </Item>
      </Item>
      <Item width="100%" height={minTouchSize} borderRadius={corner.card} marginTop={space.lg} />
    </SkeletonPlaceholder>
  );
}
