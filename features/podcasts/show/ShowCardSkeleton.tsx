import { SkeletonPlaceholder } from "../../../components/loading/SkeletonPlaceholder";
import { useRhythm } from "../../../theme/useRhythm";
import { useWindowSizes } from "../../../theme/useWindowSizes";

const { Item } = SkeletonPlaceholder;

/** The shape of a show's card. */
export function ShowCardSkeleton() {
  const { wp, isLandscape } = useWindowSizes();
  const { space, corner, touch } = useRhythm();
  const borderRadius = corner.small;
  const cover = wp(isLandscape ? 20 : 31);
  return (
    <SkeletonPlaceholder>
      <Item flexDirection="row" gap={space.edge}>
        <Item width={cover} height={cover} borderRadius={borderRadius} />
        <Item flex={1} gap={space.near}>
          <Item width="90%" height={space.edge} borderRadius={borderRadius} />
          <Item width="100%" height={space.apart} borderRadius={borderRadius} />
          <Item width="70%" height={space.apart} borderRadius={borderRadius} />
        </Item>
      </Item>
      <Item width="100%" height={touch} borderRadius={corner.card} marginTop={space.edge} />
    </SkeletonPlaceholder>
  );
}
