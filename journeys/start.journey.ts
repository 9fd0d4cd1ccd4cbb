import { SCRIPT_BUDGET_BYTES } from "../scripts/bench/budgets";
import { measureStartupScript } from "../scripts/bench/measure";
import { expect, test } from "./test";

test("the code that runs before the first story card stays within its budget", async ({ context, sandbox }) => {
  expect(await measureStartupScript(context, sandbox)).toBeLessThan(SCRIPT_BUDGET_BYTES);
});
