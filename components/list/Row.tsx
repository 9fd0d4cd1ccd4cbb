import { memo, useLayoutEffect, type ReactElement } from "react";
import type { ListRenderItem, ListRenderItemInfo } from "react-native";

import { SafetyNet } from "../SafetyNet";

interface RowProps<Item> extends ListRenderItemInfo<Item> {
  draw: ListRenderItem<Item>;
  /** Returns what is to happen when the row is taken away. */
  onDrawn?: () => () => void;
}

const Drawn = <Item,>({ draw, ...info }: RowProps<Item>) => draw(info);

/**
 * A row that is drawn again only when it changes: a list by itself draws every one of them with each that it adds. One
 * that can't be drawn is left out.
 */
export const Row = memo(<Item,>({ onDrawn, ...row }: RowProps<Item>) => {
  useLayoutEffect(() => onDrawn?.(), [onDrawn]);
  return (
    <SafetyNet shows={row.item}>
      <Drawn {...row} />
    </SafetyNet>
  );
}) as <Item>(props: RowProps<Item>) => ReactElement | null;
