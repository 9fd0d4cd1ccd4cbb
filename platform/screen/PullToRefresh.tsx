import type { ComponentType, ReactNode } from "react";
import { RefreshControl, type RefreshControlProps } from "react-native";

export interface PullToRefreshProps extends Pick<
  RefreshControlProps,
  "refreshing" | "onRefresh" | "colors" | "tintColor" | "progressBackgroundColor"
> {
  /** Label of the refresh button, which the app only renders in browsers. */
  label: ReactNode;
}

/** Refreshes a list when the user pulls it down. Pass this as the list's `refreshControl`. */
export const PullToRefresh = RefreshControl as unknown as ComponentType<PullToRefreshProps>;
