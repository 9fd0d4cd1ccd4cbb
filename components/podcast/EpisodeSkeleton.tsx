import { useSpacing } from "../../theme/useSpacing";
import { SkeletonPlaceholder } from "../loading/SkeletonPlaceholder";

const { Item } = SkeletonPlaceholder;

interface EpisodeSkeletonProps {
  /** A heading stands above. */
  hasTitle?: boolean;
  rows?: number;
  /** The cover's width, in points. */
  cover?: number;
}

/** The shape of episodes in a list. */
export function EpisodeSkeleton({ hasTitle = false, rows = 4, cover = 64 }: EpisodeSkeletonProps) {
  const { space, corner } = useSpacing();
  const borderRadius = corner.small;
  const line = { height: space.md, borderRadius };
  return (
    <SkeletonPlaceholder>
      {hasTitle ? <Item width="40%" height={space.lg} borderRadius={borderRadius} /> : null}
      {Array.from({ length: rows }, (_, row) => (
        <Item key={row} flexDirection="row" gap={space.md} marginTop={space.xl}>
          <Item width={cover} height={cover} borderRadius={borderRadius} />
          <Item flex={1} gap={space.sm}>
            <Item width="90%" {...line} />
            <Item width="60%" {...line} />
            <Item width="35%" {...line} />
          </Item>
        </Item>
      ))}
    </SkeletonPlaceholder>
  );
}
