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
import { SectionErrorBoundary } from "../SectionErrorBoundary";
import { VirtualizedPageContext } from "./VirtualizedPage";
import { getVisibleRows } from "./getVisibleRows";

/** A short list is drawn whole. */
const ALWAYS_RENDERED_ROWS = 20;
/** Until a row has been drawn. */
const ESTIMATED_ROW_HEIGHT = 160;

interface RowContainerProps extends PropsWithChildren {
  isNear: boolean;
  onHeightChange: (height: number) => void;
}

/** Far away, a row is an empty box of its last height. */
function RowContainer({ isNear, onHeightChange, children }: RowContainerProps) {
  const [height, setHeight] = useState(ESTIMATED_ROW_HEIGHT);
  return (
    <View
      collapsable={false}
      onLayout={({ nativeEvent: { layout } }) => {
        if (!isNear) return;
        setHeight(layout.height);
        onHeightChange(layout.height);
      }}
      style={isNear ? undefined : { height }}
    >
      {children}
    </View>
  );
}

type Key = string | number;

interface VirtualizedRowsProps<Row> {
  rows: readonly Row[];
  keyExtractor: (row: Row) => Key;
  renderRow: (row: Row) => ReactNode;
  /** What stands before the first row, and how many parts of the page do. */
  headerRef: RefObject<View | null>;
  childrenAbove: number;
  /** The reader writes in it, or above all rows. */
  editedRow?: Row | "above";
}

/**
 * A list as a part of a `LongPage`. Only the rows near the reader are drawn, and new ones don't move what is read or
 * written.
 */
export function VirtualizedRows<Row>({
  rows,
  keyExtractor,
  renderRow,
  headerRef,
  childrenAbove,
  editedRow,
}: VirtualizedRowsProps<Row>) {
  const page = useContext(VirtualizedPageContext);
  const { height: screen } = useWindowSizes();
  const [heights] = useState(() => new Map<Key, number>());
  const [[from, to], setNear] = useState<readonly [number, number]>([0, 0]);

  const updateVisibleRows = useEffectEvent(() =>
    headerRef.current?.measureInWindow((_x, y, _width, height) => {
      const known = rows.map((row) => heights.get(keyExtractor(row)) ?? ESTIMATED_ROW_HEIGHT);
      const { near, middle } = getVisibleRows(known, y + height, screen);
      // Drawn between frames: there are screens of time until they are seen.
      startTransition(() => setNear((current) => (current[0] === near[0] && current[1] === near[1] ? current : near)));
      const editedIndex = rows.findIndex((row) => row === editedRow);
      const isEditing = editedIndex >= near[0] && editedIndex < near[1];
      const anchorIndex = editedRow === "above" ? null : isEditing ? editedIndex : middle;
      page?.setAnchorIndex(anchorIndex === null ? 0 : childrenAbove + anchorIndex);
    }),
  );
  useEffect(() => {
    updateVisibleRows();
    return page?.subscribe(updateVisibleRows);
  }, [page, rows, screen, editedRow]);

  return rows.map((row, index) => {
    const key = keyExtractor(row);
    const isNear = !page || index < ALWAYS_RENDERED_ROWS || (index >= from && index < to) || row === editedRow;
    return (
      <RowContainer key={key} isNear={isNear} onHeightChange={(height) => heights.set(key, height)}>
        {isNear ? <SectionErrorBoundary resetKey={row}>{renderRow(row)}</SectionErrorBoundary> : null}
      </RowContainer>
    );
  });
}
