import { findAccessibilityIssues } from "./findAccessibilityIssues";
import { guestStorage } from "./session";
import { expect, test } from "./test";

test.use({ opening: { link: "kestoriaapp://?routeName=Kit", storage: guestStorage } });

test("a dialog works with the keyboard, announces an error, and returns the focus to its button", async ({
  app: page,
}) => {
  await page.getByRole("heading", { name: "Dialogs" }).waitFor();
  expect(await findAccessibilityIssues(page)).toEqual([]);

  const form = page.getByRole("button", { name: "Form", exact: true });
  await form.focus();
  await page.keyboard.press("Enter");
  const dialog = page.getByRole("dialog", { name: "Name your list" });
  await expect(dialog.getByRole("textbox")).toBeFocused();
  await page.keyboard.type("Monsoon");
  await page.keyboard.press("Enter");
  await expect(dialog.getByRole("alert", { name: "Nobody receives “Monsoon” here" })).toBeVisible();
  await expect.poll(() => findAccessibilityIssues(page)).toEqual([]); // the dialog may still be fading in

  await page.keyboard.press("Escape");
  await expect(dialog).toBeHidden();
  await expect(form).toBeFocused();
});

test("a sheet keeps the typed text when a toast appears, and closes with the back button or a swipe", async ({
  app: page,
  context,
}) => {
  const write = page.getByRole("button", { name: "Write a message" });
  const sheet = page.getByRole("dialog", { name: "Write to the newsroom" });
  await write.tap();
  await sheet.getByRole("textbox").fill("Dear edit");
  await sheet.getByRole("button", { name: "Send" }).tap();
  await expect(page.getByRole("alert", { name: "Dear edit" })).toBeVisible();
  await sheet.getByRole("textbox").press("End");
  await page.keyboard.type("ors");
  await expect(sheet.getByRole("textbox")).toHaveValue("Dear editors");
  await page.goBack();
  await expect(sheet).toBeHidden();
  await expect(write).toBeVisible();

  await write.tap();
  const handle = await sheet.getByRole("button", { name: "Close" }).boundingBox();
  const devtools = await context.newCDPSession(page);
  const x = (handle?.x ?? 0) + 100;
  const y = (handle?.y ?? 0) + 20;
  await devtools.send("Input.dispatchTouchEvent", { type: "touchStart", touchPoints: [{ x, y }] });
  for (let distance = 20; distance <= 160; distance += 20)
    await devtools.send("Input.dispatchTouchEvent", { type: "touchMove", touchPoints: [{ x, y: y + distance }] });
  await devtools.send("Input.dispatchTouchEvent", { type: "touchEnd", touchPoints: [] });
  await expect(sheet).toBeHidden();
});

test("a form works with the keyboard, and moves the focus to invalid fields", async ({ app: page }) => {
  const field = (name: string) => page.getByRole("textbox", { name, exact: true });
  const type = async (...texts: string[]) => {
    for (const text of texts) {
      await page.keyboard.type(text);
      await page.keyboard.press("Enter");
    }
  };
  const save = page.getByRole("button", { name: "Save Details" });
  await save.press("Enter");
  await expect(field("First Name")).toBeFocused();
  await expect(field("First Name")).toHaveAccessibleDescription("Error: Please enter first name");
  await expect(page.getByRole("alert", { name: /Please enter (first|last) name/ })).toHaveCount(1);
  expect(await findAccessibilityIssues(page)).toEqual([]);

  await type("Asha", "Verlan", "98765a43210", "110001", "3/343", "Station Road", "Agra");
  await expect(page.getByRole("button", { name: "Toggle State Selector" })).toBeFocused();
  await page.keyboard.press("Enter");
  const states = page.getByRole("dialog", { name: "Select State" });
  await states.getByRole("searchbox", { name: "Search" }).fill("pradesh");
  await page.keyboard.press("Tab");
  await expect(states.getByRole("button", { name: "Clear Search" })).toBeFocused();
  await page.keyboard.press("Tab");
  await page.keyboard.press("ArrowUp");
  await expect(states.getByRole("radio", { name: "Select state Uttar Pradesh" })).toBeFocused();
  await expect.poll(() => findAccessibilityIssues(page)).toEqual([]);
  await page.keyboard.press("Space");
  await expect(page.getByRole("button", { name: "Toggle State Selector: Uttar Pradesh" })).toBeFocused();

  await save.press("Enter");
  await expect(field("Locality / Town")).toBeFocused();
  await expect(page.getByText("Nobody delivers to Agra yet")).toBeVisible();
  await field("Locality / Town").fill("Delhi");
  await save.press("Enter");
  await expect(page.getByRole("alert", { name: "On its way to Asha" })).toBeVisible();
});

test("pages, sliders, menus and links work with the keyboard", async ({ app: page }) => {
  const pages = page.getByRole("slider", { name: "Page" }).first();
  await pages.focus();
  await page.keyboard.press("ArrowRight");
  await expect(pages).toHaveAttribute("aria-valuetext", "2 of 4");
  await page.setViewportSize({ width: 844, height: 390 });
  await expect(pages).toHaveAttribute("aria-valuetext", "2 of 4");
  await page.setViewportSize({ width: 390, height: 844 });

  const size = page.getByRole("slider", { name: "Font Size" });
  await size.focus();
  await page.keyboard.press("End");
  await expect(size).toHaveAttribute("aria-valuetext", "Large");

  const options = page.getByRole("button", { name: "Comment options" });
  await options.focus();
  await page.keyboard.press("Enter");
  await expect(page.getByRole("button", { name: "Edit", exact: true })).toBeFocused();
  await page.keyboard.press("ArrowUp");
  await page.keyboard.press("Enter");
  await expect(page.getByText("Delete", { exact: true })).toHaveCount(1);
  await expect(options).toBeFocused();

  await page.getByRole("button", { name: "Can I read on more than one phone?" }).press("Enter");
  await page.getByRole("link", { name: "write to us" }).press("Enter");
  await expect(page.getByText("Letters written: 1")).toBeVisible();
});

test("a selected image keeps its name and size", async ({ app: page }) => {
  await page.getByRole("button", { name: "Choose a picture" }).tap();
  const chooser = page.waitForEvent("filechooser");
  await page.getByRole("button", { name: "Media" }).tap();
  await (await chooser).setFiles("src/assets/images/splash_mark.png");
  await expect(page.getByText(/^splash_mark\.png, \d+ bytes$/)).toBeVisible();
});
