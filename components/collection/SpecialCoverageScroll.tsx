import type { CmsCollection } from "../../data/records/collection";
import { useWindowSizes } from "../../theme/useWindowSizes";
import { HorizontalScroll } from "../HorizontalScroll";
import { SpecialCoverageCard } from "./SpecialCoverageCard";

interface SpecialCoverageScrollProps {
  data: readonly CmsCollection[];
  /** Called when the user presses a card, not only its title. */
  onTitlePress?: (pressedItem: { collection: CmsCollection }) => void;
  /** True to hide the summaries of the story series. */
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
