import type { ComponentType, ReactNode } from "react";
import { RefreshControl, type RefreshControlProps } from "react-native";

export interface PullToRefreshProps extends Pick<
  RefreshControlProps,
  "refreshing" | "onRefresh" | "colors" | "tintColor" | "progressBackgroundColor"
> {
  /** Label of the refresh button that browsers show. */
  label: ReactNode;
}

/** Pass it to a list as `refreshControl`. */
export const PullToRefresh = RefreshControl as unknown as ComponentType<PullToRefreshProps>;
