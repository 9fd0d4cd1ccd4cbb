import { useSpacing } from "../../theme/useSpacing";
import { SkeletonPlaceholder } from "../loading/SkeletonPlaceholder";

const { Item } = SkeletonPlaceholder;

/** Skeleton of a campaign card, followed by smaller rows. */
export function CampaignSkeleton({ rowCount = 0 }: { rowCount?: number }) {
  const { space, corner } = useSpacing();
  const lineStyle = { height: space.lg, borderRadius: corner.small };
  return (
    <SkeletonPlaceholder>
      <Item padding={space.lg} gap={space.md}>
        <Item width="100%" aspectRatio={16 / 9} borderRadius={corner.small} />
        <Item width="100%" {...lineStyle} />
        <Item width="35%" {...lineStyle} />
        {Array.from({ length: rowCount }, (_, row) => (
          <Item key={row} flexDirection="row" gap={space.md} marginTop={space.md}>
            <Item width="42%" aspectRatio={2} borderRadius={corner.small} />
            <Item flex={1} gap={space.sm}>
              <Item width="100%" {...lineStyle} />
              <Item width="80%" {...lineStyle} />
            </Item>
          </Item>
        ))}
      </Item>
    </SkeletonPlaceholder>
  );
}
