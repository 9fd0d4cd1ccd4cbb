import type { CmsTag } from "../../data/records/story";

/** Slugs of the Hindi tags. URLs only contain Latin letters. */
const hindiSlugs: Readonly<Record<string, string>> = {
  पानी: "hindi-pani",
  बुंदेलखंड: "hindi-bundelkhand",
  "लड़कियों की पढ़ाई": "hindi-ladkiyon-ki-padhai",
  खेती: "hindi-kheti",
  मंडी: "hindi-mandi",
  मज़दूरी: "hindi-mazdoori",
  स्कूल: "hindi-school",
  पंचायत: "hindi-panchayat",
  महिलाएँ: "hindi-mahilayen",
  रेल: "hindi-rail",
  अस्पताल: "hindi-aspatal",
  स्वास्थ्यकर्मी: "hindi-swasthyakarmi",
  कारीगर: "hindi-karigar",
  "सौर ऊर्जा": "hindi-saur-urja",
  अख़बार: "hindi-akhbar",
  अदालत: "hindi-adalat",
  "खान-पान": "hindi-khan-paan",
  किताबें: "hindi-kitaben",
  त्योहार: "hindi-tyohar",
  चिट्ठियाँ: "hindi-chitthiyan",
  पॉडकास्ट: "hindi-podcast",
  बाढ़: "hindi-baadh",
  हाथी: "hindi-hathi",
  आंदोलन: "hindi-andolan",
  तस्वीरें: "hindi-tasveeren",
  सिनेमा: "hindi-cinema",
  बातचीत: "hindi-baatcheet",
  जंगल: "hindi-jungle",
  सड़क: "hindi-sadak",
  मोबाइल: "hindi-mobile",
  खेल: "hindi-khel",
  बिहार: "hindi-bihar",
  "उत्तर प्रदेश": "hindi-uttar-pradesh",
  "मध्य प्रदेश": "hindi-madhya-pradesh",
  राजस्थान: "hindi-rajasthan",
  झारखंड: "hindi-jharkhand",
  छत्तीसगढ़: "hindi-chhattisgarh",
};

export function createTag(name: string): CmsTag {
  const slug = hindiSlugs[name] ?? name.toLowerCase().replaceAll(/[^a-z0-9]+/g, "-");
  if (!/[a-z0-9]/.test(slug)) throw new Error(`The tag "${name}" has no slug in sandbox/content/tags.ts.`);
  return { id: slug, name, slug };
}
