import type { ComponentProps, PropsWithChildren } from "react";
import { View } from "react-native";

import { useRhythm } from "../../theme/useRhythm";
import { WithScreenStates } from "../loading/WithScreenStates";
import { CollectionHeader } from "./CollectionHeader";
import { StorySkeleton } from "./StorySkeleton";

interface CollectionRowProps extends PropsWithChildren, ComponentProps<typeof CollectionHeader> {
  loading?: boolean;
  /** How many rows stand under the big card. */
  skeletonRows?: number;
  backgroundColor?: string;
}

/** A collection on a page: its title over what it holds, or over the shape of that. */
export function CollectionRow({
  loading = false,
  skeletonRows,
  backgroundColor,
  children,
  ...header
}: CollectionRowProps) {
  const { space } = useRhythm();
  return (
    <View style={{ paddingVertical: space.edge, gap: space.close, backgroundColor }}>
      <CollectionHeader {...header} />
      <WithScreenStates loading={loading} renderLoadingState={() => <StorySkeleton rows={skeletonRows} />}>
        {children}
      </WithScreenStates>
    </View>
  );
}
