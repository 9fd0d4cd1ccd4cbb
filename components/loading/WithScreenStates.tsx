import type { PropsWithChildren, ReactNode } from "react";

interface WithScreenStatesProps extends PropsWithChildren {
  loading?: boolean;
  renderLoadingState?: () => ReactNode;
  isEmpty?: boolean;
  renderEmptyState?: () => ReactNode;
}

/** What a screen shows: the shape of its data while that is on the way, a word when there is none, or the data. */
export function WithScreenStates({ loading = true, renderLoadingState, isEmpty = false, renderEmptyState, children }: WithScreenStatesProps) {
  if (loading) return renderLoadingState ? renderLoadingState() : children;
  return isEmpty && renderEmptyState ? renderEmptyState() : children;
}
