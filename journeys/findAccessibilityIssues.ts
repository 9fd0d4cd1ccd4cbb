import { readFileSync } from "node:fs";

import type { Page } from "@playwright/test";

const axe = readFileSync(require.resolve("axe-core/axe.min.js"), "utf8");

const rules = {
  // Labels for screen readers may differ from the visible text.
  "label-content-name-mismatch": { enabled: false },
  // Browsers let the keyboard focus a scroll view that has no controls.
  "scrollable-region-focusable": { enabled: false },
};

/** Returns the serious issues for users of screen readers or keyboards, and for those with low vision. */
export async function findAccessibilityIssues(page: Page) {
  await page.evaluate(axe);
  const issues = await page.evaluate(
    async (options) => {
      const { violations } = await (window as unknown as { axe: typeof import("axe-core") }).axe.run(options);
      return violations.map(({ id, impact, nodes }) => ({ id, impact, at: nodes.map(({ html }) => html) }));
    },
    { rules, resultTypes: ["violations" as const] },
  );
  return issues.filter(({ impact }) => impact === "serious" || impact === "critical");
}
