import {
  createContext,
  useContext,
  useEffect,
  useEffectEvent,
  useState,
  type PropsWithChildren,
  type ReactNode,
  type RefObject,
} from "react";
import { View } from "react-native";

import type { signal } from "../../data/utilities/signal";
import { useWindowSizes } from "../../theme/useWindowSizes";
import { rowsNear } from "./rowsNear";

/** A page with long lists in it gives them this, and tells it of each scroll. */
export const PageScroll = createContext<Pick<ReturnType<typeof signal>, "subscribe"> | null>(null);

/** A short list is drawn whole. */
const ALWAYS = 20;
/** Until a row has been drawn. */
const USUAL_HEIGHT = 160;

interface PlaceProps extends PropsWithChildren {
  isNear: boolean;
  onHeight: (height: number) => void;
}

/** Far away, a row is an empty box of its last height. */
function Place({ isNear, onHeight, children }: PlaceProps) {
  const [height, setHeight] = useState(USUAL_HEIGHT);
  return (
    <View
      collapsable={false}
      onLayout={({ nativeEvent: { layout } }) => {
        if (!isNear) return;
        setHeight(layout.height);
        onHeight(layout.height);
      }}
      style={isNear ? undefined : { height }}
    >
      {isNear ? children : null}
    </View>
  );
}

type Key = string | number;

interface RowsInPageProps<Row> {
  rows: readonly Row[];
  keyOf: (row: Row) => Key;
  renderRow: (row: Row) => ReactNode;
  /** Drawn wherever it is: the reader is writing in it. */
  keptRow?: Row;
  /** What stands before the first row. */
  above: RefObject<View | null>;
}

/** A list as a part of a page that scrolls. However long it is, only the rows near the reader are drawn. */
export function RowsInPage<Row>({ rows, keyOf, renderRow, keptRow, above }: RowsInPageProps<Row>) {
  const page = useContext(PageScroll);
  const { height: screen } = useWindowSizes();
  const [heights] = useState(() => new Map<Key, number>());
  const [[first, last], setNear] = useState<readonly [number, number]>([0, 0]);

  const look = useEffectEvent(() => {
    if (rows.length <= ALWAYS) return;
    above.current?.measureInWindow((_x, y, _width, height) => {
      const known = rows.map((row) => heights.get(keyOf(row)) ?? USUAL_HEIGHT);
      const [from, to] = rowsNear(known, y + height, screen);
      setNear((held) => (held[0] === from && held[1] === to ? held : [from, to]));
    });
  });
  useEffect(() => {
    look();
    return page?.subscribe(look);
  }, [page, rows.length, screen]);

  return rows.map((row, index) => {
    const key = keyOf(row);
    const isNear = !page || index < ALWAYS || (index >= first && index < last) || row === keptRow;
    return (
      <Place key={key} isNear={isNear} onHeight={(height) => heights.set(key, height)}>
        {isNear ? renderRow(row) : null}
      </Place>
    );
  });
}
