import type { Page } from "@playwright/test";

import { findAccessibilityIssues } from "./findAccessibilityIssues";
import { expectCharges, getAppLink, openPopup } from "./helpers";
import { openApp, scroll } from "./phone";
import { guestStorage, logIn, findTestUser } from "./session";
import { expect, test } from "./test";

const getHeading = (page: Page, name: string | RegExp) => page.getByRole("heading", { name }).filter({ visible: true });
const press = (page: Page, name: string | RegExp) =>
  page.getByRole("button", { name }).filter({ visible: true }).first().click();
const projectTitle = "Who owns the riverbed?";

test.use({ appOptions: { storage: guestStorage } });

test("a guest opens a project from the home screen, watches its video, logs in and contributes to it", async ({
  app,
  sandbox,
}) => {
  const fundingProgress = app.getByText("68.8% FUNDED").filter({ visible: true });
  await expect(async () => {
    await scroll(app, 500);
    await expect(fundingProgress).toBeVisible({ timeout: 300 });
  }).toPass();
  await press(app, new RegExp(`^${projectTitle.replace("?", "\\?")}`));
  await expect(app.getByRole("tab", { name: "Updates" })).toBeVisible();

  await press(app, "Play Video");
  await expect(app.getByLabel("Video Modal")).toBeVisible();
  await app.goBack();
  await expect(app.getByLabel("Video Modal")).toBeHidden();

  const tierButton = app.getByRole("button", { name: "Select plan: Quessa" }).filter({ visible: true });
  await tierButton.click();
  await press(app, "Join Kesto Valdra");
  await press(app, "Login now");
  await logIn(app, findTestUser("free"));
  await expect(tierButton).toHaveAttribute("aria-pressed", "true");
  await press(app, "Join Kesto Valdra");
  await expect(app.getByText("₹11,000", { exact: true }).filter({ visible: true })).toBeVisible();
  const gatewayPage = await openPopup(app, "Contribute");
  await gatewayPage.getByRole("button", { name: "Pay", exact: true }).click();
  await expect(getHeading(app, "Thank you for your Kesto Valdra contribution")).toBeVisible();

  await press(app, "Back");
  await expect(app.getByText("70.6% FUNDED").filter({ visible: true })).toBeVisible();
  expectCharges(sandbox, "₹11,000");
});

test("a project link loads when the connection returns, and a link to another project replaces it", async ({
  context,
  sandbox,
}) => {
  const projectRequestFilter = { service: "subscriptions", path: "/api/v1/campaigns.json" };
  sandbox.rule({ ...projectRequestFilter, status: 503 }); // otherwise the home screen loads the projects before the link opens
  const app = await openApp(context, sandbox, { storage: guestStorage });
  await expect(getHeading(app, "Editors’ Choice")).toBeVisible();
  sandbox.network({ offline: true });
  sandbox.rule({ ...projectRequestFilter, delay: 0 }); // requests succeed again as soon as the app is online
  const openProject = (id: number) =>
    app.evaluate((link) => window.postMessage({ link }), `${getAppLink("KestoValdraSubsDetail")}&campaignId=${id}`);
  await openProject(501);
  await expect(getHeading(app, "Oops, You're Offline!")).toBeVisible();
  sandbox.network({ offline: false });
  await expect(getHeading(app, projectTitle)).toBeVisible();
  await expect.poll(() => findAccessibilityIssues(app)).toEqual([]);
  await app.getByRole("button", { name: "Select plan: Dolmer" }).click();

  await openProject(502);
  await expect(getHeading(app, "The road that was built three times")).toBeInViewport();
  await expect(app.getByRole("button", { name: "Select plan: Tavrin" }).filter({ visible: true })).toHaveAttribute(
    "aria-pressed",
    "true",
  );
  await openProject(7);
  await expect(getHeading(app, "Page not found")).toBeVisible();
});

test("the legal fund shows its text while its cases fail to load, and opens a case", async ({ app, sandbox }) => {
  const projectRequestFilter = { service: "subscriptions", path: "*/campaigns.json" }; // returns court cases and story projects
  sandbox.rule({ ...projectRequestFilter, status: 503 });
  await app.getByRole("tab", { name: "Menu" }).click();
  await press(app, "Legal fund screen");
  await expect(getHeading(app, "KESTO LEGAL FUND")).toBeVisible();
  await expect(getHeading(app, "The projects can’t be loaded right now")).toBeAttached();
  sandbox.rule({ ...projectRequestFilter, delay: 0 }); // requests succeed from now on
  await press(app, "Refresh");
  await expect(getHeading(app, "Active Cases")).toBeAttached();
  await expect.poll(() => findAccessibilityIssues(app)).toEqual([]);
  await press(app, "Next Slide");
  await press(app, /^The photograph that was sued/);
  await expect(app.getByRole("button", { name: "Support" }).filter({ visible: true })).toBeVisible();
  await app.goBack();
  await expect(getHeading(app, "KESTO LEGAL FUND")).toBeAttached();

  await app.goBack();
  await press(app, "Fund a story screen");
  await expect(getHeading(app, "ONGOING PROJECTS")).toBeAttached();
  await expect.poll(() => findAccessibilityIssues(app)).toEqual([]);
});
