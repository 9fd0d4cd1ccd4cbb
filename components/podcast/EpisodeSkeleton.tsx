import { useRhythm } from "../../theme/useRhythm";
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
  const { space, corner } = useRhythm();
  const borderRadius = corner.small;
  const line = { height: space.apart, borderRadius };
  return (
    <SkeletonPlaceholder>
      {hasTitle ? <Item width="40%" height={space.edge} borderRadius={borderRadius} /> : null}
      {Array.from({ length: rows }, (_, row) => (
        <Item key={row} flexDirection="row" gap={space.apart} marginTop={space.part}>
          <Item width={cover} height={cover} borderRadius={borderRadius} />
          <Item flex={1} gap={space.near}>
            <Item width="90%" {...line} />
            <Item width="60%" {...line} />
            <Item width="35%" {...line} />
          </Item>
        </Item>
      ))}
    </SkeletonPlaceholder>
  );
}
