import type { ReactElement, Ref } from "react";
import { FlatList, StyleSheet, type FlatListProps } from "react-native";

import { useRhythm } from "../../theme/useRhythm";
import { useTheme } from "../../theme/useTheme";
import { useWindowSizes } from "../../theme/useWindowSizes";
import type { AnswerStatesProps } from "../loading/AnswerStates";
import { CommonLoader } from "../loading/CommonLoader";
import { useRefreshControl } from "../loading/useRefreshControl";
import { Row } from "./Row";
import { useEndReached } from "./useEndReached";

type Passed =
  | "keyExtractor"
  | "renderItem"
  | "numColumns"
  | "columnWrapperStyle"
  | "extraData"
  | "initialNumToRender"
  | "maxToRenderPerBatch"
  | "windowSize"
  | "getItemLayout"
  | "keyboardShouldPersistTaps"
  | "keyboardDismissMode"
  | "ItemSeparatorComponent"
  | "accessibilityLabel"
  | "testID";

interface LongListProps<Row> extends Pick<FlatListProps<Row>, Passed> {
  ref?: Ref<FlatList<Row>>;
  rows: readonly Row[];
  /** How the request of the rows stands. */
  answer: AnswerStatesProps["answer"];
  /** In place of the rows while there are none: mostly `AnswerStates`, which says why. */
  empty: ReactElement;
  /** Above the rows, and above what stands in their place. */
  header?: ReactElement | null;
  /** Under the last row. */
  footer?: ReactElement | null;
  isRefresh?: boolean;
  /** Left out for a list that can't be pulled down. */
  onRefresh?: () => void;
  /** Loads the next page, if there is one and none is on its way. */
  onMore?: () => void;
}

/** Rows that come page by page: it asks on by itself, and refreshes. */
export function LongList<Row>({
  ref,
  rows,
  answer,
  empty,
  header = null,
  footer = null,
  isRefresh = false,
  onRefresh,
  onMore,
  renderItem,
  ...passed
}: LongListProps<Row>) {
  const { colors } = useTheme();
  const { hp } = useWindowSizes();
  const { space } = useRhythm();
  const refreshControl = useRefreshControl({ refreshing: isRefresh, onRefresh: () => onRefresh?.() });
  const { events, onLastDrawn } = useEndReached({ length: rows.length, answer, onMore });
  const isEmpty = !rows.length;

  return (
    <FlatList
      {...passed}
      {...events}
      ref={ref}
      data={rows}
      renderItem={
        renderItem &&
        ((info) => (
          <Row {...info} draw={renderItem} onDrawn={info.index === rows.length - 1 ? onLastDrawn : undefined} />
        ))
      }
      ListHeaderComponent={header}
      ListEmptyComponent={empty}
      ListFooterComponent={
        <>
          {answer.loader && !isEmpty && !isRefresh ? <CommonLoader height={hp(15)} /> : null}
          {footer}
        </>
      }
      scrollEventThrottle={64}
      refreshControl={onRefresh && refreshControl}
      showsVerticalScrollIndicator={false}
      style={{ backgroundColor: colors.white }}
      contentContainerStyle={[isEmpty && styles.empty, { paddingBottom: space.part }]}
    />
  );
}

const styles = StyleSheet.create({ empty: { flexGrow: 1 } });
