import type { ComponentProps, PropsWithChildren } from "react";
import { View } from "react-native";

import { useRhythm } from "../../theme/useRhythm";
import { CollectionHeader } from "./CollectionHeader";

interface CollectionRowProps extends PropsWithChildren, ComponentProps<typeof CollectionHeader> {
  backgroundColor?: string;
}

/** A collection on a page: its title over what it holds. */
export function CollectionRow({ backgroundColor, children, ...header }: CollectionRowProps) {
  const { space } = useRhythm();
  return (
    <View style={{ paddingVertical: space.edge, gap: space.close, backgroundColor }}>
      <CollectionHeader {...header} />
      {children}
    </View>
  );
}
