import { View } from "react-native";

import { PageTitle } from "../../components/PageTitle";
import { StorySkeleton } from "../../components/collection/StorySkeleton";
import type { CmsCollection } from "../../data/records/collection";
import { getCollectionList } from "../../data/utilities/stories";
import { useSpacing } from "../../theme/useSpacing";
import { CollectionCard } from "./CollectionCard";

interface RelatedCollectionsProps {
  /** `data` is the group: the collection that contains the related ones. `loader` is true while it is loading. */
  result: { data: Partial<CmsCollection>; loader: boolean };
  title?: string;
  /** Slug of the open collection, which isn't listed. */
  currentSlug?: string;
  onPress: (collection: CmsCollection) => void;
}

/** Lists related collections below the stories. */
export function RelatedCollections({ result, title, currentSlug, onPress }: RelatedCollectionsProps) {
  const { space } = useSpacing();
  const { data: group, loader: isLoading } = result;
  if (!group.items) return isLoading ? <StorySkeleton hasTitle rowCount={3} /> : null;

  const relatedCollections = getCollectionList(group).filter(({ slug }) => slug !== currentSlug);
  if (!relatedCollections.length) return null;
  return (
    <View>
      {title ? <PageTitle value={title} /> : null}
      <View style={{ paddingHorizontal: space.lg, gap: space.xl }}>
        {relatedCollections.map((collection) => (
          <CollectionCard key={collection.slug} collection={collection} onCardPress={() => onPress(collection)} />
        ))}
      </View>
    </View>
  );
}
