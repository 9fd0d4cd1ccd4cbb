import type { watchUncaughtErrors as native } from "./uncaughtErrors";

export const watchUncaughtErrors = ((report) => {
  window.addEventListener("error", ({ error }) => report(error));
  window.addEventListener("unhandledrejection", ({ reason }) => report(reason));
}) satisfies typeof native;
