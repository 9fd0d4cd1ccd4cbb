import type { announce as native } from "./announce";

/**
 * Adds an empty live region, and the text after a short delay. Screen readers only announce changes to existing
 * regions.
 */
export const announce = ((text) => {
  const region = document.createElement("div");
  region.setAttribute("aria-live", "polite");
  region.style.cssText = "position:absolute;width:1px;height:1px;overflow:hidden;clip-path:inset(50%)";
  // Screen readers ignore everything outside an open dialog.
  const container = [...document.querySelectorAll("dialog[open]")].at(-1) ?? document.body;
  container.append(region);
  setTimeout(() => (region.textContent = text), 100);
  setTimeout(() => region.remove(), 5000);
}) satisfies typeof native;
