import type { announce as native } from "./announce";

/** Screen readers only announce text that is added to an existing live region, so the text follows after a delay. */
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
