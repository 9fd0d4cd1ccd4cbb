import type { PropsWithChildren } from "react";
import { ErrorBoundary } from "react-error-boundary";

import { reportCrash } from "../data/analytics/crashReports";

interface SectionErrorBoundaryProps extends PropsWithChildren {
  /** What is drawn here: when it has changed, it is tried again. */
  resetKey?: unknown;
}

/** Leaves out a part of a page that can't be drawn: the rest of it stands. */
export const SectionErrorBoundary = ({ resetKey, children }: SectionErrorBoundaryProps) => (
  <ErrorBoundary fallback={null} resetKeys={[resetKey]} onError={reportCrash}>
    {children}
  </ErrorBoundary>
);
