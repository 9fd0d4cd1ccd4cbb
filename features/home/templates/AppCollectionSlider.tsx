import { CollectionRow } from "../../../components/collection/CollectionRow";
import type { CollectionTemplateProps } from "../../../components/collection/CollectionTemplateProps";
import { SpecialCoverageScroll } from "../../../components/collection/SpecialCoverageScroll";
import { getCollectionList } from "../../../data/utilities/stories";

/** Rows with one of these names show no summaries. The names are compared in lower case. */
const IN_FOCUS_SHORT_NAME = "in focus";
const IN_FOCUS_LONG_NAME = "in focus without summary";

/** Home screen row that shows collections of stories (series) as covers in a horizontal scroll view. */
export function AppCollectionSlider({ collection = {}, data, onTitlePress }: CollectionTemplateProps) {
  const series = getCollectionList(data);
  if (!series.length) return null;

  const name = collection.name?.toLowerCase() ?? "";
  return (
    <CollectionRow collection={{}} title={name === IN_FOCUS_LONG_NAME ? "In Focus" : collection.name}>
      <SpecialCoverageScroll
        data={series}
        onTitlePress={onTitlePress}
        toHideSubCollectionSummary={name === IN_FOCUS_SHORT_NAME || name === IN_FOCUS_LONG_NAME}
      />
    </CollectionRow>
  );
}
