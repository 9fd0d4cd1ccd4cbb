import { memo, useLayoutEffect, type ReactElement } from "react";
import type { ListRenderItem, ListRenderItemInfo } from "react-native";

import { SectionErrorBoundary } from "../SectionErrorBoundary";

interface MemoizedRowProps<Item> extends ListRenderItemInfo<Item> {
  renderItem: ListRenderItem<Item>;
  /** Returns what is to happen when the row is taken away. */
  onMount?: () => () => void;
}

const RowContent = <Item,>({ renderItem, ...info }: MemoizedRowProps<Item>) => renderItem(info);

/**
 * A row that is drawn again only when it changes: a list by itself draws every one of them with each that it adds. One
 * that can't be drawn is left out.
 */
export const MemoizedRow = memo(<Item,>({ onMount, ...row }: MemoizedRowProps<Item>) => {
  useLayoutEffect(() => onMount?.(), [onMount]);
  return (
    <SectionErrorBoundary resetKey={row.item}>
      <RowContent {...row} />
    </SectionErrorBoundary>
  );
}) as <Item>(props: MemoizedRowProps<Item>) => ReactElement | null;
