import type { PropsWithChildren } from "react";

import { SkeletonPlaceholder } from "../../components/loading/SkeletonPlaceholder";
import { useRhythm } from "../../theme/useRhythm";

const { Item } = SkeletonPlaceholder;

/** How many boxes stand in each line. */
const lines = [1, 1, 1, 2, 2, 2, 2, 1, 1, 1, 1, 1, 1];

/** The shape of the form until there is a record to fill it. */
export function WithProfileScreenState({ loading, children }: PropsWithChildren<{ loading: boolean }>) {
  const { space, corner } = useRhythm();
  const box = { flex: 1, height: space.edge, borderRadius: corner.small };
  if (!loading) return children;
  return (
    <SkeletonPlaceholder>
      {lines.map((boxes, line) => (
        <Item key={line} flexDirection="row" gap={space.apart} marginTop={space.apart}>
          {Array.from({ length: boxes }, (_, index) => (
            <Item key={index} {...box} />
          ))}
        </Item>
      ))}
    </SkeletonPlaceholder>
  );
}
