import type { CmsTag } from "../../data/records/story";

/** Addresses are in Latin letters, so a Hindi tag names its own. */
const hindiSlugs: Readonly<Record<string, string>> = {
  "पानी": "hindi-pani",
  "बुंदेलखंड": "hindi-bundelkhand",
  "लड़कियों की पढ़ाई": "hindi-ladkiyon-ki-padhai",
};

export function tag(name: string): CmsTag {
  const slug = hindiSlugs[name] ?? name.toLowerCase().replaceAll(/[^a-z0-9]+/g, "-");
  if (!/[a-z0-9]/.test(slug)) throw new Error(`The tag "${name}" has no slug in sandbox/content/tags.ts.`);
  return { id: slug, name, slug };
}
