import { readFileSync } from "node:fs";

import type { Page } from "@playwright/test";

const axe = readFileSync(require.resolve("axe-core/axe.min.js"), "utf8");

const rules = {
  // What is spoken tells more than what is shown, and in other words.
  "label-content-name-mismatch": { enabled: false },
  // The keyboard reaches a scroller without controls by itself.
  "scrollable-region-focusable": { enabled: false },
};

/** What somebody with a screen reader, a keyboard or weak eyes would stumble over. */
export async function findAccessibilityIssues(page: Page) {
  await page.evaluate(axe);
  const found = await page.evaluate(
    async (options) => {
      const { violations } = await (window as unknown as { axe: typeof import("axe-core") }).axe.run(options);
      return violations.map(({ id, impact, nodes }) => ({ id, impact, at: nodes.map(({ html }) => html) }));
    },
    { rules, resultTypes: ["violations" as const] },
  );
  return found.filter(({ impact }) => impact === "serious" || impact === "critical");
}
