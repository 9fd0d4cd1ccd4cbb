import type { ComponentType, ReactNode } from "react";
import { RefreshControl, type RefreshControlProps } from "react-native";

export interface PullToRefreshProps extends Pick<
  RefreshControlProps,
  "refreshing" | "onRefresh" | "colors" | "tintColor" | "progressBackgroundColor"
> {
  /** What a button says where a list can't be pulled. */
  label: ReactNode;
}

/** For a list's `refreshControl`. */
export const PullToRefresh = RefreshControl as unknown as ComponentType<PullToRefreshProps>;
