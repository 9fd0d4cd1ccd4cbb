/** Time at which the app's code started to run. `index.ts` imports this module first. */
export const appStartTime = performance.now();
