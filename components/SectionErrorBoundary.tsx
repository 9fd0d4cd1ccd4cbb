import type { PropsWithChildren } from "react";
import { ErrorBoundary } from "react-error-boundary";

import { reportCrash } from "../data/analytics/crashReports";

interface SectionErrorBoundaryProps extends PropsWithChildren {
  /** Rendering is retried when this changes. */
  resetKey?: unknown;
}

/** Leaves out a section that throws while rendering. */
export const SectionErrorBoundary = ({ resetKey, children }: SectionErrorBoundaryProps) => (
  <ErrorBoundary fallback={null} resetKeys={[resetKey]} onError={reportCrash}>
    {children}
  </ErrorBoundary>
);
