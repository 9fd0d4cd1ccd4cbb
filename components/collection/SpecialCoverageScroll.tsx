import type { CmsCollection } from "../../data/records/collection";
import { useWindowSizes } from "../../theme/useWindowSizes";
import { HorizontalScroll } from "../HorizontalScroll";
import { SpecialCoverageCard } from "./SpecialCoverageCard";

interface SpecialCoverageScrollProps {
  data: readonly CmsCollection[];
  /** Called when the user presses a card. */
  onTitlePress?: (pressed: { collection: CmsCollection }) => void;
  /** Hides the summaries on the cards. */
  toHideSubCollectionSummary?: boolean;
}

/** Horizontal scroll view with a card for each story series. */
export function SpecialCoverageScroll({ data, onTitlePress, toHideSubCollectionSummary }: SpecialCoverageScrollProps) {
  const { wp, isLandscape } = useWindowSizes();
  return (
    <HorizontalScroll itemWidth={wp(isLandscape ? 44 : 84)}>
      {data.map((collection) => (
        <SpecialCoverageCard
          key={collection.id}
          collection={collection}
          toHideSubCollectionSummary={toHideSubCollectionSummary}
          onTitlePress={() => onTitlePress?.({ collection })}
        />
      ))}
    </HorizontalScroll>
  );
}
