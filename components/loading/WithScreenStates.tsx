import type { PropsWithChildren, ReactNode } from "react";

interface WithScreenStatesProps extends PropsWithChildren {
  loading?: boolean;
  renderLoadingState?: () => ReactNode;
  isEmpty?: boolean;
  renderEmptyState?: () => ReactNode;
}

/** What a screen shows while its data is on the way, when there is none, and else. */
export function WithScreenStates({ loading = true, renderLoadingState, isEmpty = false, renderEmptyState, children }: WithScreenStatesProps) {
  if (loading) return renderLoadingState ? renderLoadingState() : children;
  return isEmpty && renderEmptyState ? renderEmptyState() : children;
}
