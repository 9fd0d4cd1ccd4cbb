import type { PropsWithChildren } from "react";
import { ErrorBoundary } from "react-error-boundary";

import { reportCrash } from "../data/analytics/crashReports";

interface SafetyNetProps extends PropsWithChildren {
  /** What is drawn here: when it has changed, it is tried again. */
  shows?: unknown;
}

/** Leaves out a part of a page that can't be drawn: the rest of it stands. */
export const SafetyNet = ({ shows, children }: SafetyNetProps) => (
  <ErrorBoundary fallback={null} resetKeys={[shows]} onError={reportCrash}>
    {children}
  </ErrorBoundary>
);
