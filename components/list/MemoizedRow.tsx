import { memo, useLayoutEffect, type ReactElement } from "react";
import type { ListRenderItem, ListRenderItemInfo } from "react-native";

import { SectionErrorBoundary } from "../SectionErrorBoundary";

interface MemoizedRowProps<Item> extends ListRenderItemInfo<Item> {
  renderItem: ListRenderItem<Item>;
  /** Called when the row mounts. Returns a cleanup function. */
  onMount?: () => () => void;
}

/** Calls `renderItem` inside the error boundary, which catches its errors. */
const RowContent = <Item,>({ renderItem, ...itemInfo }: MemoizedRowProps<Item>) => renderItem(itemInfo);

/**
 * Row that only re-renders when its props change. `FlatList` alone would re-render all rows whenever some are added. A
 * row that throws while rendering is left out.
 */
export const MemoizedRow = memo(<Item,>({ onMount, ...rowProps }: MemoizedRowProps<Item>) => {
  useLayoutEffect(() => onMount?.(), [onMount]);
  return (
    <SectionErrorBoundary resetKey={rowProps.item}>
      <RowContent {...rowProps} />
    </SectionErrorBoundary>
  );
}) as <Item>(props: MemoizedRowProps<Item>) => ReactElement | null;
