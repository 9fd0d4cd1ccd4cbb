import { SkeletonPlaceholder } from "../../components/loading/SkeletonPlaceholder";
import { useRhythm } from "../../theme/useRhythm";
import { PageColumn } from "./PageColumn";

const { Item } = SkeletonPlaceholder;

const lines = ["100%", "96%", "100%", "92%", "98%", "60%"] as const;

/** A headline, a picture, and the first lines. */
export function StoryPageSkeleton() {
  const { space, corner } = useRhythm();
  const borderRadius = corner.small;
  return (
    <PageColumn>
      <SkeletonPlaceholder>
        <Item
          width="24%"
          height={space.apart}
          borderRadius={borderRadius}
          marginTop={space.edge}
          marginBottom={space.near}
        />
        {(["100%", "94%", "70%"] as const).map((width) => (
          <Item key={width} width={width} height={space.edge} borderRadius={borderRadius} marginTop={space.near} />
        ))}
        <Item
          width="40%"
          height={space.apart}
          borderRadius={borderRadius}
          marginTop={space.part}
          marginBottom={space.edge}
        />
        <Item width="100%" aspectRatio={16 / 9} borderRadius={borderRadius} marginBottom={space.near} />
        {lines.map((width, line) => (
          <Item key={line} width={width} height={space.apart} borderRadius={borderRadius} marginTop={space.apart} />
        ))}
      </SkeletonPlaceholder>
    </PageColumn>
  );
}
