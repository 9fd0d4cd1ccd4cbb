import type { PropsWithChildren } from "react";

import { SkeletonPlaceholder } from "../../components/loading/SkeletonPlaceholder";
import { useSpacing } from "../../theme/useSpacing";

const { Item } = SkeletonPlaceholder;

/** Number of placeholder blocks in each row of the skeleton. */
const blocksPerRow = [1, 1, 1, 2, 2, 2, 2, 1, 1, 1, 1, 1, 1];

/** Wraps the content of a profile screen, and shows a skeleton instead while the profile is loading. */
export function WithProfileScreenState({ loading, children }: PropsWithChildren<{ loading: boolean }>) {
  const { space, corner } = useSpacing();
  const blockProps = { flex: 1, height: space.lg, borderRadius: corner.small };
  if (!loading) return children;
  return (
    <SkeletonPlaceholder>
      {blocksPerRow.map((blockCount, row) => (
        <Item key={row} flexDirection="row" gap={space.md} marginTop={space.md}>
          {Array.from({ length: blockCount }, (_, index) => (
            <Item key={index} {...blockProps} />
          ))}
        </Item>
      ))}
    </SkeletonPlaceholder>
  );
}
