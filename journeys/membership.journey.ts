import type { Page } from "@playwright/test";

import { findAccessibilityIssues } from "./findAccessibilityIssues";
import { expectCharges, getAppLink, openPopup } from "./helpers";
import { openApp, scroll } from "./phone";
import { guestStorage, logIn, findReader } from "./session";
import { expect, test } from "./test";

const heading = (page: Page, name: string | RegExp) => page.getByRole("heading", { name }).filter({ visible: true });
const press = (page: Page, name: string | RegExp) =>
  page.getByRole("button", { name }).filter({ visible: true }).first().click();
const project = "Who owns the riverbed?";

test.use({ opening: { storage: guestStorage } });

test("a guest opens a project from the home screen, watches its video, logs in and contributes to it", async ({
  app,
  sandbox,
}) => {
  const progress = app.getByText("68.8% FUNDED").filter({ visible: true });
  await expect(async () => {
    await scroll(app, 500);
    await expect(progress).toBeVisible({ timeout: 300 });
  }).toPass();
  await press(app, new RegExp(`^${project.replace("?", "\\?")}`));
  await expect(app.getByRole("tab", { name: "Updates" })).toBeVisible();

  await press(app, "Play Video");
  await expect(app.getByLabel("Video Modal")).toBeVisible();
  await app.goBack();
  await expect(app.getByLabel("Video Modal")).toBeHidden();

  const tier = app.getByRole("button", { name: "Select plan: Quessa" }).filter({ visible: true });
  await tier.click();
  await press(app, "Join Kesto Valdra");
  await press(app, "Login now");
  await logIn(app, findReader("free"));
  await expect(tier).toHaveAttribute("aria-pressed", "true");
  await press(app, "Join Kesto Valdra");
  await expect(app.getByText("₹11,000", { exact: true }).filter({ visible: true })).toBeVisible();
  const gateway = await openPopup(app, "Contribute");
  await gateway.getByRole("button", { name: "Pay", exact: true }).click();
  await expect(heading(app, "Thank you for your Kesto Valdra contribution")).toBeVisible();

  await press(app, "Back");
  await expect(app.getByText("70.6% FUNDED").filter({ visible: true })).toBeVisible();
  expectCharges(sandbox, "₹11,000");
});

test("a project link loads when the connection returns, and a link to another project replaces it", async ({
  context,
  sandbox,
}) => {
  const projects = { service: "subscriptions", path: "/api/v1/campaigns.json" };
  sandbox.rule({ ...projects, status: 503 }); // or the home screen would load all projects
  const app = await openApp(context, sandbox, { storage: guestStorage });
  await expect(heading(app, "Editors’ Choice")).toBeVisible();
  sandbox.network({ offline: true });
  sandbox.rule({ ...projects, delay: 0 });
  const openProject = (id: number) =>
    app.evaluate((link) => window.postMessage({ link }), `${getAppLink("KestoValdraSubsDetail")}&campaignId=${id}`);
  await openProject(501);
  await expect(heading(app, "Oops, You're Offline!")).toBeVisible();
  sandbox.network({ offline: false });
  await expect(heading(app, project)).toBeVisible();
  await expect.poll(() => findAccessibilityIssues(app)).toEqual([]);
  await app.getByRole("button", { name: "Select plan: Dolmer" }).click();

  await openProject(502);
  await expect(heading(app, "The road that was built three times")).toBeInViewport();
  await expect(app.getByRole("button", { name: "Select plan: Tavrin" }).filter({ visible: true })).toHaveAttribute(
    "aria-pressed",
    "true",
  );
  await openProject(7);
  await expect(heading(app, "Page not found")).toBeVisible();
});

test("the legal fund shows its text while its cases fail to load, and opens a case", async ({ app, sandbox }) => {
  const campaigns = { service: "subscriptions", path: "*/campaigns.json" };
  sandbox.rule({ ...campaigns, status: 503 });
  await app.getByRole("tab", { name: "Menu" }).click();
  await press(app, "Legal fund screen");
  await expect(heading(app, "KESTO LEGAL FUND")).toBeVisible();
  await expect(heading(app, "The projects can’t be loaded right now")).toBeAttached();
  sandbox.rule({ ...campaigns, delay: 0 });
  await press(app, "Refresh");
  await expect(heading(app, "Active Cases")).toBeAttached();
  await expect.poll(() => findAccessibilityIssues(app)).toEqual([]);
  await press(app, "Next Slide");
  await press(app, /^The photograph that was sued/);
  await expect(app.getByRole("button", { name: "Support" }).filter({ visible: true })).toBeVisible();
  await app.goBack();
  await expect(heading(app, "KESTO LEGAL FUND")).toBeAttached();

  await app.goBack();
  await press(app, "Fund a story screen");
  await expect(heading(app, "ONGOING PROJECTS")).toBeAttached();
  await expect.poll(() => findAccessibilityIssues(app)).toEqual([]);
});
