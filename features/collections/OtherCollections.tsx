import { View } from "react-native";

import { StorySkeleton } from "../../components/collection/StorySkeleton";
import { PageTitle } from "../../components/PageTitle";
import type { CmsCollection } from "../../data/records/collection";
import { getCollectionList } from "../../data/utilities/stories";
import { useRhythm } from "../../theme/useRhythm";
import { CollectionCard } from "./CollectionCard";

interface OtherCollectionsProps {
  answer: { data: Partial<CmsCollection>; loader: boolean };
  title?: string;
  /** The collection above is never offered again. */
  shownSlug?: string;
  onPress: (collection: CmsCollection) => void;
}

/** Where to go on when the stories are read. */
export function OtherCollections({ answer, title, shownSlug, onPress }: OtherCollectionsProps) {
  const { space } = useRhythm();
  const { data, loader } = answer;
  if (!data.items) return loader ? <StorySkeleton hasTitle rows={3} /> : null;

  const offered = getCollectionList(data).filter(({ slug }) => slug !== shownSlug);
  if (!offered.length) return null;
  return (
    <View>
      {title ? <PageTitle value={title} /> : null}
      <View style={{ paddingHorizontal: space.edge, gap: space.part }}>
        {offered.map((collection) => (
          <CollectionCard key={collection.slug} collection={collection} onCardPress={() => onPress(collection)} />
        ))}
      </View>
    </View>
  );
}
