import type { PropsWithChildren, ReactNode } from "react";

interface WithScreenStatesProps extends PropsWithChildren {
  loading?: boolean;
  renderLoadingState?: () => ReactNode;
  isEmpty?: boolean;
  renderEmptyState?: () => ReactNode;
}

/** A screen's content, or what stands in for it while its data loads and when there is none. */
export function WithScreenStates({
  loading = true,
  renderLoadingState,
  isEmpty = false,
  renderEmptyState,
  children,
}: WithScreenStatesProps) {
  if (loading) return renderLoadingState ? renderLoadingState() : children;
  return isEmpty && renderEmptyState ? renderEmptyState() : children;
}
