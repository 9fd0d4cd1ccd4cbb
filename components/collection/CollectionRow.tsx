import type { ComponentProps, PropsWithChildren } from "react";
import { View } from "react-native";

import { useSpacing } from "../../theme/useSpacing";
import { CollectionHeader } from "./CollectionHeader";

interface CollectionRowProps extends PropsWithChildren, ComponentProps<typeof CollectionHeader> {
  backgroundColor?: string;
}

/** A collection on a page: its title over what it holds. */
export function CollectionRow({ backgroundColor, children, ...header }: CollectionRowProps) {
  const { space } = useSpacing();
  return (
    <View style={{ paddingVertical: space.lg, gap: space.xs, backgroundColor }}>
      <CollectionHeader {...header} />
      {children}
    </View>
  );
}
