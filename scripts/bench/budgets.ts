/** Bytes of JavaScript that may run before the first story card. `npm test` checks this, because it hardly varies. */
export const SCRIPT_BUDGET_BYTES = 1_050_000;
