/** Hears of what nobody has caught; the phone goes on as it would have. */
export function watchUncaughtErrors(report: (error: unknown) => void) {
  const before = ErrorUtils.getGlobalHandler();
  ErrorUtils.setGlobalHandler((error, isFatal) => {
    report(error);
    before(error, isFatal);
  });
}
