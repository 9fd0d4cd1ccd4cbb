/** Calls `report` with each uncaught error, then React Native's own handler. */
export function watchUncaughtErrors(report: (error: unknown) => void) {
  const defaultHandler = ErrorUtils.getGlobalHandler();
  ErrorUtils.setGlobalHandler((error, isFatal) => {
    report(error);
    defaultHandler(error, isFatal);
  });
}
