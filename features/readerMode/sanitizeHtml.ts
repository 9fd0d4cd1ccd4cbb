import { Parser } from "htmlparser2";

export interface TagConfig {
  /** Tags to keep in addition to `defaultAllowedTags`. */
  allowedTags?: readonly string[];
  /** More tags without readable text, such as `script`. They are removed together with their content. */
  nonTextTags?: readonly string[];
}

const splitWords = (list: string) => list.split(" ");

const defaultAllowedTags = splitWords(
  "address article aside footer header h1 h2 h3 h4 h5 h6 hgroup main nav section blockquote dd div dl dt figcaption " +
    "figure hr li ol p pre ul a abbr b bdi bdo br cite code data dfn em i kbd mark q s samp small span strong sub sup " +
    "time u var wbr caption col colgroup table tbody td tfoot th thead tr form",
);
/** Tags that are removed from every page, together with their content. */
const alwaysRemovedTags = splitWords(
  "script style textarea option select button noscript template svg math iframe object audio video canvas",
);
/** The article extractor needs these attributes to find the article. */
const allowedAttributeNames = splitWords("id class role dir lang style hidden aria-hidden");
const voidTags = new Set(splitWords("br hr wbr col"));

const entities: Readonly<Record<string, string>> = { "<": "&lt;", ">": "&gt;", "&": "&amp;", '"': "&quot;" };
/** Escapes markup, and removes control characters, which are invalid in HTML. */
export const escapeMarkup = (text: string) =>
  text.replace(/[\x00-\x08\x0b\x0c\x0e-\x1f]/g, "").replace(/[<>&"]/g, (character) => entities[character] ?? character);

function toAbsoluteUrl(href: string | undefined, pageUrl: string) {
  try {
    const { protocol, href: absoluteUrl } = new URL(href ?? "", pageUrl);
    return /^(https?|mailto):$/.test(protocol) ? absoluteUrl : undefined;
  } catch {
    return undefined;
  }
}

/** Converts HTML as found on websites to a well-formed document without scripts. */
export function sanitizeHtml(html: string, url: string, { allowedTags = [], nonTextTags = [] }: TagConfig = {}) {
  const keptTags = new Set([...defaultAllowedTags, ...allowedTags]);
  const tagsRemovedWithContent = new Set([...alwaysRemovedTags, ...nonTextTags]);
  let title = "";
  let body = "";
  let isInTitle = false;
  /** Number of open tags whose content is removed. */
  let removedDepth = 0;

  const parser = new Parser({
    onopentag(tag, tagAttributes) {
      if (removedDepth || tagsRemovedWithContent.has(tag)) removedDepth++;
      else if (tag === "title") isInTitle = true;
      else if (keptTags.has(tag)) {
        const href = tag === "a" ? toAbsoluteUrl(tagAttributes.href, url) : undefined;
        const keptAttributes = allowedAttributeNames.flatMap((name) =>
          name in tagAttributes ? [[name, tagAttributes[name] ?? ""] as const] : [],
        );
        const outputAttributes = href ? [...keptAttributes, ["href", href] as const] : keptAttributes;
        const attributeText = outputAttributes.map(([name, value]) => ` ${name}="${escapeMarkup(value)}"`).join("");
        body += `<${tag}${attributeText}${voidTags.has(tag) ? "/" : ""}>`;
      }
    },
    onclosetag(tag) {
      if (removedDepth) removedDepth--;
      else if (tag === "title") isInTitle = false;
      else if (keptTags.has(tag) && !voidTags.has(tag)) body += `</${tag}>`;
    },
    ontext(text) {
      if (removedDepth) return;
      if (isInTitle) title += text;
      else body += escapeMarkup(text);
    },
  });
  parser.end(html);
  return `<html><head><title>${escapeMarkup(title)}</title></head><body>${body}</body></html>`;
}
