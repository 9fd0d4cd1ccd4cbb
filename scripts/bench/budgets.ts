/**
 * Maximum amount of JavaScript that runs before the first story card. `npm test` also checks this limit, because the
 * amount hardly varies between runs.
 */
export const SCRIPT_BUDGET_BYTES = 1_050_000;
