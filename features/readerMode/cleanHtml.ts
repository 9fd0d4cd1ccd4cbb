import { Readability } from "@mozilla/readability";

import { parseMarkup } from "../../platform/network/parseMarkup";
import { sanitizeHtml, type TagConfig } from "./sanitizeHtml";

const normalizeSpaces = (text: string | null) => (text ?? "").replace(/\s+/g, " ").trim();

/**
 * Removes the headline from the article, because the app shows it separately. `Readability`, which extracts the
 * article, removes English headlines, but misses those in Hindi.
 */
function removeHeadline(page: Document) {
  const title = normalizeSpaces(page.title);
  for (const heading of Array.from(page.getElementsByTagName("h1")))
    if (title.includes(normalizeSpaces(heading.textContent))) heading.remove();
}

/** Extracts the article from a web page: an object with its title and cleaned HTML, or null if there is none. */
export async function cleanHtml(html: string, url: string, config?: TagConfig) {
  try {
    const page = parseMarkup(sanitizeHtml(html, url, config));
    removeHeadline(page);
    return new Readability(page, { disableJSONLD: true }).parse();
  } catch {
    throw new Error("Unable to clean HTML an issue occured");
  }
}
