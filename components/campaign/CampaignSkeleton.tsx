import { useRhythm } from "../../theme/useRhythm";
import { SkeletonPlaceholder } from "../loading/SkeletonPlaceholder";

const { Item } = SkeletonPlaceholder;

/** The shape of a campaign's card, with further ones in short below it. */
export function CampaignSkeleton({ rows = 0 }: { rows?: number }) {
  const { space, corner } = useRhythm();
  const line = { height: space.edge, borderRadius: corner.small };
  return (
    <SkeletonPlaceholder>
      <Item padding={space.edge} gap={space.apart}>
        <Item width="100%" aspectRatio={16 / 9} borderRadius={corner.small} />
        <Item width="100%" {...line} />
        <Item width="35%" {...line} />
        {Array.from({ length: rows }, (_, row) => (
          <Item key={row} flexDirection="row" gap={space.apart} marginTop={space.apart}>
            <Item width="42%" aspectRatio={2} borderRadius={corner.small} />
            <Item flex={1} gap={space.near}>
              <Item width="100%" {...line} />
              <Item width="80%" {...line} />
            </Item>
          </Item>
        ))}
      </Item>
    </SkeletonPlaceholder>
  );
}
