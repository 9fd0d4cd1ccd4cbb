import { BASE_URL } from "../../data/config/settings";

/** Returns the URL that a link opens, or undefined for a link within the same text. */
export function resolveHref(href: string | undefined): string | undefined {
  const link = href?.trim();
  if (!link || link.startsWith("#")) return undefined;
  if (/^[a-z][a-z\d+.-]*:/i.test(link)) return link;
  if (link.startsWith("//")) return `https:${link}`;
  // Editors sometimes omit the scheme, as in "www.example.com/page".
  if (/^[a-z\d-]+(\.[a-z\d-]+)+([/?#]|$)/i.test(link)) return `https://${link}`;
  return `${BASE_URL}/${link.replace(/^\//, "")}`;
}
