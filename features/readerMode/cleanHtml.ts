import { Readability } from "@mozilla/readability";

import { pageDocument } from "../../platform/network/pageDocument";
import { wellFormed, type TagConfig } from "./wellFormed";

const words = (text: string | null) => (text ?? "").replace(/\s+/g, " ").trim();

/** Readers have the headline above the text already. The extractor leaves it out by itself, though only in English. */
function dropHeadline(page: Document) {
  const title = words(page.title);
  for (const heading of Array.from(page.getElementsByTagName("h1")))
    if (title.includes(words(heading.textContent))) heading.remove();
}

/** The article of a web page, without what stands around it; null where there is none. */
export async function cleanHtml(html: string, url: string, config?: TagConfig) {
  try {
    const page = pageDocument(wellFormed(html, url, config));
    dropHeadline(page);
    return new Readability(page, { disableJSONLD: true }).parse();
  } catch {
    throw new Error("Unable to clean HTML an issue occured");
  }
}
