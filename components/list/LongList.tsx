import type { ReactElement, Ref } from "react";
import { FlatList, StyleSheet, type FlatListProps } from "react-native";

import { useSpacing } from "../../theme/useSpacing";
import { useTheme } from "../../theme/useTheme";
import { useWindowSizes } from "../../theme/useWindowSizes";
import { StableScrollView } from "../StableScrollView";
import { CommonLoader } from "../loading/CommonLoader";
import type { RequestStatesProps } from "../loading/RequestStates";
import { useRefreshControl } from "../loading/useRefreshControl";
import { MemoizedRow } from "./MemoizedRow";
import { useEndReached } from "./useEndReached";

/** Props that `LongList` passes on to `FlatList`. */
type ForwardedPropName =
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

interface LongListProps<Item> extends Pick<FlatListProps<Item>, ForwardedPropName> {
  ref?: Ref<FlatList<Item>>;
  rows: readonly Item[];
  /** Status of the request for the rows. */
  result: RequestStatesProps["result"];
  /** Shown while there are no rows. Usually a `RequestStates` component. */
  emptyState: ReactElement;
  /** Shown above the rows, or above `emptyState`. */
  header?: ReactElement | null;
  /** Shown below the last row. */
  footer?: ReactElement | null;
  /** True while the list reloads after the user has pulled it down. */
  isRefresh?: boolean;
  /** Omit this for a list without pull-to-refresh. */
  onRefresh?: () => void;
  /** Loads the next page, if there is one and no request is pending. */
  onLoadMore?: () => void;
}

/** List that loads further pages automatically and can be refreshed. */
export function LongList<Item>({
  ref,
  rows,
  result,
  emptyState,
  header = null,
  footer = null,
  isRefresh = false,
  onRefresh,
  onLoadMore,
  renderItem,
  ...listProps
}: LongListProps<Item>) {
  const { colors } = useTheme();
  const { hp } = useWindowSizes();
  const { space } = useSpacing();
  const refreshControl = useRefreshControl({ refreshing: isRefresh, onRefresh: () => onRefresh?.() });
  const { eventHandlers, onLastRowMount } = useEndReached({ rowCount: rows.length, requestStatus: result, onLoadMore });
  const isEmpty = !rows.length;

  return (
    <FlatList
      {...listProps}
      {...eventHandlers}
      renderScrollComponent={(props) => <StableScrollView {...props} />}
      ref={ref}
      data={rows}
      renderItem={
        renderItem &&
        ((itemInfo) => (
          <MemoizedRow
            {...itemInfo}
            renderItem={renderItem}
            onMount={itemInfo.index === rows.length - 1 ? onLastRowMount : undefined}
          />
        ))
      }
      ListHeaderComponent={header}
      ListEmptyComponent={emptyState}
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
