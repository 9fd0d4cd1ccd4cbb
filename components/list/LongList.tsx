import type { ReactElement, Ref } from "react";
import { FlatList, StyleSheet, type FlatListProps } from "react-native";

import { useSpacing } from "../../theme/useSpacing";
import { useTheme } from "../../theme/useTheme";
import { useWindowSizes } from "../../theme/useWindowSizes";
import { CommonLoader } from "../loading/CommonLoader";
import type { RequestStatesProps } from "../loading/RequestStates";
import { useRefreshControl } from "../loading/useRefreshControl";
import { MemoizedRow } from "./MemoizedRow";
import { useEndReached } from "./useEndReached";

type ForwardedProps =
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

interface LongListProps<Item> extends Pick<FlatListProps<Item>, ForwardedProps> {
  ref?: Ref<FlatList<Item>>;
  rows: readonly Item[];
  /** How the request of the rows stands. */
  result: RequestStatesProps["result"];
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
  onLoadMore?: () => void;
}

/** Rows that come page by page: it asks on by itself, and refreshes. */
export function LongList<Item>({
  ref,
  rows,
  result,
  empty,
  header = null,
  footer = null,
  isRefresh = false,
  onRefresh,
  onLoadMore,
  renderItem,
  ...passed
}: LongListProps<Item>) {
  const { colors } = useTheme();
  const { hp } = useWindowSizes();
  const { space } = useSpacing();
  const refreshControl = useRefreshControl({ refreshing: isRefresh, onRefresh: () => onRefresh?.() });
  const { events, onLastRowMount } = useEndReached({ length: rows.length, result, onLoadMore });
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
          <MemoizedRow
            {...info}
            renderItem={renderItem}
            onMount={info.index === rows.length - 1 ? onLastRowMount : undefined}
          />
        ))
      }
      ListHeaderComponent={header}
      ListEmptyComponent={empty}
      ListFooterComponent={
        <>
          {result.loader && !isEmpty && !isRefresh ? <CommonLoader height={hp(15)} /> : null}
          {footer}
        </>
      }
      scrollEventThrottle={64}
      refreshControl={onRefresh && refreshControl}
      showsVerticalScrollIndicator={false}
      style={{ backgroundColor: colors.white }}
      contentContainerStyle={[isEmpty && styles.empty, { paddingBottom: space.xl }]}
    />
  );
}

const styles = StyleSheet.create({ empty: { flexGrow: 1 } });
