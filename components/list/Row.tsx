import { memo, useLayoutEffect, type ReactElement } from "react";
import type { ListRenderItem, ListRenderItemInfo } from "react-native";

interface RowProps<Item> extends ListRenderItemInfo<Item> {
  draw: ListRenderItem<Item>;
  /** Returns what is to happen when the row is taken away. */
  onDrawn?: () => () => void;
}

/** A row that is drawn again only when it changes: a list by itself draws every one of them with each that it adds. */
export const Row = memo(<Item,>({ draw, onDrawn, ...info }: RowProps<Item>) => {
  useLayoutEffect(() => onDrawn?.(), [onDrawn]);
  return draw(info);
}) as <Item>(props: RowProps<Item>) => ReactElement | null;
