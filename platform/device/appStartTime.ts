/** When the app's code began to run: imported before everything else. */
export const appStartTime = performance.now();
