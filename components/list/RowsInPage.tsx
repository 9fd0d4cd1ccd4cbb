import {
  startTransition,
  useContext,
  useEffect,
  useEffectEvent,
  useState,
  type PropsWithChildren,
  type ReactNode,
  type RefObject,
} from "react";
import { View } from "react-native";

import { useWindowSizes } from "../../theme/useWindowSizes";
import { SafetyNet } from "../SafetyNet";
import { LongPageContext } from "./LongPage";
import { rowsInSight } from "./rowsInSight";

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
      {children}
    </View>
  );
}

type Key = string | number;

interface RowsInPageProps<Row> {
  rows: readonly Row[];
  keyOf: (row: Row) => Key;
  renderRow: (row: Row) => ReactNode;
  /** What stands before the first row, and how many parts of the page do. */
  above: RefObject<View | null>;
  partsAbove: number;
  /** The reader writes in it, or above all rows. */
  writingIn?: Row | "above";
}

/**
 * A list as a part of a `LongPage`. Only the rows near the reader are drawn, and new ones don't move what is read or
 * written.
 */
export function RowsInPage<Row>({ rows, keyOf, renderRow, above, partsAbove, writingIn }: RowsInPageProps<Row>) {
  const page = useContext(LongPageContext);
  const { height: screen } = useWindowSizes();
  const [heights] = useState(() => new Map<Key, number>());
  const [[from, to], setNear] = useState<readonly [number, number]>([0, 0]);

  const look = useEffectEvent(() =>
    above.current?.measureInWindow((_x, y, _width, height) => {
      const known = rows.map((row) => heights.get(keyOf(row)) ?? USUAL_HEIGHT);
      const { near, middle } = rowsInSight(known, y + height, screen);
      // Drawn between frames: there are screens of time until they are seen.
      startTransition(() => setNear((held) => (held[0] === near[0] && held[1] === near[1] ? held : near)));
      const written = rows.findIndex((row) => row === writingIn);
      const isWritten = written >= near[0] && written < near[1];
      const kept = writingIn === "above" ? null : isWritten ? written : middle;
      page?.keepFrom(kept === null ? 0 : partsAbove + kept);
    }),
  );
  useEffect(() => {
    look();
    return page?.subscribe(look);
  }, [page, rows, screen, writingIn]);

  return rows.map((row, index) => {
    const key = keyOf(row);
    const isNear = !page || index < ALWAYS || (index >= from && index < to) || row === writingIn;
    return (
      <Place key={key} isNear={isNear} onHeight={(height) => heights.set(key, height)}>
        {isNear ? <SafetyNet shows={row}>{renderRow(row)}</SafetyNet> : null}
      </Place>
    );
  });
}
