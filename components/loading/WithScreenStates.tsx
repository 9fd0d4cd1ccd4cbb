import type { PropsWithChildren, ReactNode } from "react";

interface WithScreenStatesProps extends PropsWithChildren {
  loading?: boolean;
  renderLoadingState?: () => ReactNode;
  isEmpty?: boolean;
  renderEmptyState?: () => ReactNode;
}

/** Wraps the content of a screen. Renders its children, or a loading or empty state in their place. */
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
