import { SCRIPT_BUDGET } from "../scripts/bench/budgets";
import { scriptRunAtStart } from "../scripts/bench/measure";
import { expect, test } from "./test";

test("little script runs before the first story card", async ({ context, sandbox }) => {
  expect(await scriptRunAtStart(context, sandbox)).toBeLessThan(SCRIPT_BUDGET);
});
