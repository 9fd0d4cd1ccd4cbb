import { SkeletonPlaceholder } from "../../components/loading/SkeletonPlaceholder";
import { useSpacing } from "../../theme/useSpacing";
import { PageColumn } from "./PageColumn";

const { Item } = SkeletonPlaceholder;

const lineWidths = ["100%", "96%", "100%", "92%", "98%", "60%"] as const;

export function StoryPageSkeleton() {
  const { space, corner } = useSpacing();
  const borderRadius = corner.small;
  return (
    <PageColumn>
      <SkeletonPlaceholder>
        <Item width="24%" height={space.md} borderRadius={borderRadius} marginTop={space.lg} marginBottom={space.sm} />
        {(["100%", "94%", "70%"] as const).map((width) => (
          <Item key={width} width={width} height={space.lg} borderRadius={borderRadius} marginTop={space.sm} />
        ))}
        <Item width="40%" height={space.md} borderRadius={borderRadius} marginTop={space.xl} marginBottom={space.lg} />
        <Item width="100%" aspectRatio={16 / 9} borderRadius={borderRadius} marginBottom={space.sm} />
        {lineWidths.map((width, index) => (
          <Item key={index} width={width} height={space.md} borderRadius={borderRadius} marginTop={space.md} />
        ))}
      </SkeletonPlaceholder>
    </PageColumn>
  );
}
