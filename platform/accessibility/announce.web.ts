import type { announce as native } from "./announce";

/** A screen reader reads what appears in a live region, if the region was there before. */
export const announce = ((text) => {
  const region = document.createElement("div");
  region.setAttribute("aria-live", "polite");
  region.style.cssText = "position:absolute;width:1px;height:1px;overflow:hidden;clip-path:inset(50%)";
  // Nothing is read outside an open dialog.
  const front = [...document.querySelectorAll("dialog[open]")].at(-1) ?? document.body;
  front.append(region);
  setTimeout(() => (region.textContent = text), 100);
  setTimeout(() => region.remove(), 5000);
}) satisfies typeof native;
