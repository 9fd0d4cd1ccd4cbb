/** Bytes of script that may run before the first story card. `npm test` holds it, since two runs hardly differ. */
export const SCRIPT_BUDGET_BYTES = 1_050_000;
