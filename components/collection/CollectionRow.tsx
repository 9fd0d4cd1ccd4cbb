import type { ComponentProps, PropsWithChildren } from "react";
import { View } from "react-native";

import { useSpacing } from "../../theme/useSpacing";
import { CollectionHeader } from "./CollectionHeader";

interface CollectionRowProps extends PropsWithChildren, ComponentProps<typeof CollectionHeader> {
  backgroundColor?: string;
}

/** Collection title with its content below. */
export function CollectionRow({ backgroundColor, children, ...headerProps }: CollectionRowProps) {
  const { space } = useSpacing();
  return (
    <View style={{ paddingVertical: space.lg, gap: space.xs, backgroundColor }}>
      <CollectionHeader {...headerProps} />
      {children}
    </View>
  );
}
