import { readFileSync } from "node:fs";

import type { Page } from "@playwright/test";

const axeSource = readFileSync(require.resolve("axe-core/axe.min.js"), "utf8");

const rules = {
  // Labels for screen readers may differ from the visible text.
  "label-content-name-mismatch": { enabled: false },
  // This rule is for scroll views without controls. Browsers already make them reachable with the Tab key.
  "scrollable-region-focusable": { enabled: false },
};

/** Returns the page's accessibility issues that axe rates as serious or critical. */
export async function findAccessibilityIssues(page: Page) {
  await page.evaluate(axeSource);
  const issues = await page.evaluate(
    async (options) => {
      const { violations } = await (window as unknown as { axe: typeof import("axe-core") }).axe.run(options);
      return violations.map(({ id, impact, nodes }) => ({ id, impact, elements: nodes.map(({ html }) => html) }));
    },
    { rules, resultTypes: ["violations" as const] },
  );
  return issues.filter(({ impact }) => impact === "serious" || impact === "critical");
}
