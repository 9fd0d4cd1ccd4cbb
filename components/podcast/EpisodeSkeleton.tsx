import { useSpacing } from "../../theme/useSpacing";
import { SkeletonPlaceholder } from "../loading/SkeletonPlaceholder";

const { Item } = SkeletonPlaceholder;

interface EpisodeSkeletonProps {
  /** Adds a section title. */
  hasTitle?: boolean;
  rowCount?: number;
  /** Width of the covers, in points. */
  coverSize?: number;
}

export function EpisodeSkeleton({ hasTitle = false, rowCount = 4, coverSize = 64 }: EpisodeSkeletonProps) {
  const { space, corner } = useSpacing();
  const borderRadius = corner.small;
  const lineStyle = { height: space.md, borderRadius };
  return (
    <SkeletonPlaceholder>
      {hasTitle ? <Item width="40%" height={space.lg} borderRadius={borderRadius} /> : null}
      {Array.from({ length: rowCount }, (_, row) => (
        <Item key={row} flexDirection="row" gap={space.md} marginTop={space.xl}>
          <Item width={coverSize} height={coverSize} borderRadius={borderRadius} />
          <Item flex={1} gap={space.sm}>
            <Item width="90%" {...lineStyle} />
            <Item width="60%" {...lineStyle} />
            <Item width="35%" {...lineStyle} />
          </Item>
        </Item>
      ))}
    </SkeletonPlaceholder>
  );
}
