import type { CmsCollection } from "../../data/records/collection";
import { useWindowSizes } from "../../theme/useWindowSizes";
import { Strip } from "../Strip";
import { SpecialCoverageCard } from "./SpecialCoverageCard";

interface SpecialCoverageScrollProps {
  data: readonly CmsCollection[];
  onTitlePress?: (pressed: { collection: CmsCollection }) => void;
  toHideSubCollectionSummary?: boolean;
}

/** Series side by side. */
export function SpecialCoverageScroll({ data, onTitlePress, toHideSubCollectionSummary }: SpecialCoverageScrollProps) {
  const { wp, isLandscape } = useWindowSizes();
  return (
    <Strip width={wp(isLandscape ? 44 : 84)}>
      {data.map((collection) => (
        <SpecialCoverageCard
          key={collection.id}
          collection={collection}
          toHideSubCollectionSummary={toHideSubCollectionSummary}
          onTitlePress={() => onTitlePress?.({ collection })}
        />
      ))}
    </Strip>
  );
}
