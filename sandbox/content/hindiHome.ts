import { createCollection } from "./builders/collection";

/** The Hindi home screen from top to bottom, followed by the collections in its rows. */
export const hindiHomeCollections = [
  createCollection({
    slug: "app-hindi-home",
    name: "Kestoria हिंदी",
    collections: [
      { collection: "hindi-mukhya-khabrein", layout: "AppHeroWithThreestory" },
      { collection: "hindi-sampadak-ki-pasand", layout: "AppStorySlider" },
      { collection: "hindi-gaon-ghar", layout: "AppHeroWithSlider" },
      { collection: "hindi-saath-dein", layout: "AppSubscribe" },
      { collection: "hindi-khaas", layout: "AppCollectionSlider" },
      { collection: "hindi-chitthi", layout: "AppNewsLetters" },
      { collection: "latest-stories", layout: "AppThreeRowSlider" },
      { collection: "hindi-podcast-row", layout: "AppFeaturedPodcast" },
      { collection: "hindi-ek-report-ka-kharch", layout: "AppFeaturedCampaign", campaign_id: 501 },
      { collection: "hindi-fursat", layout: "AppPictureWall" },
    ],
  }),
  createCollection({
    slug: "hindi-mukhya-khabrein",
    name: "मुख्य खबरें",
    stories: [
      "hindi-tanker-ki-ghanti",
      "hindi-tamatar-ka-bhav",
      "hindi-pradhan-ji-kaun",
      "hindi-ek-shikshak",
      "hindi-peepal-ki-sadak-live",
    ],
  }),
  createCollection({
    slug: "hindi-sampadak-ki-pasand",
    name: "संपादक की पसंद",
    stories: [
      "hindi-teen-sau-talab",
      "hindi-kasbe-ka-akhbar",
      "hindi-hathi-ka-rasta",
      "hindi-aspatal-ke-bahar",
      "hindi-patang-tasveeren",
    ],
  }),
  createCollection({
    slug: "hindi-gaon-ghar",
    name: "गांव-घर",
    stories: [
      "hindi-dhaan-ropai",
      "hindi-asha-didi-baatcheet",
      "hindi-kulhad-wapas",
      "hindi-platform-chaar",
      "hindi-solar-pump",
    ],
  }),
  createCollection({
    slug: "hindi-saath-dein",
    name: "साथ दें",
    summary:
      "यह न्यूज़रूम 61,400 पाठकों के पैसे से चलता है, ताकि किसी और के कहने से न चले। हफ्ते की दो चाय के दाम में एक रिपोर्टर सड़क के आखिरी छोर तक पहुंचता है।",
  }),
  createCollection({
    slug: "hindi-khaas",
    name: "खास पेशकश",
    collections: ["hindi-pani-ki-duniya", "hindi-humse-poochhiye", "hindi-haath-ka-hunar", "hindi-hisab-dijiye"],
  }),
  createCollection({
    slug: "hindi-pani-ki-duniya",
    name: "पानी की दुनिया",
    summary: "नल, कुआं, बांध और उनके बीच खड़े लोग",
    cover: "river-delta",
    stories: ["hindi-tanker-ki-ghanti", "hindi-solar-pump", "hindi-baandh-ke-neeche", "hindi-diya-tale-kuen-ki-yaad"],
  }),
  createCollection({
    slug: "hindi-humse-poochhiye",
    name: "हमसे पूछिए",
    summary: "एक घंटा, एक रिपोर्टर और आपके सवाल",
    cover: "podcast-faces",
    stories: ["hindi-sawal-kiraye-ka-ghar", "hindi-sawal-pension-ki-qatar", "hindi-sawal-ghar-ka-beej"],
  }),
  createCollection({
    slug: "hindi-haath-ka-hunar",
    name: "हाथ का हुनर",
    summary: "जो मशीन से नहीं होता, और जो अब हो जाता है",
    cover: "loom-weaver",
    stories: ["hindi-bunkar-ka-beta", "hindi-kulhad-wapas", "hindi-chitthi-likhne-wala", "hindi-dhaan-ropai"],
  }),
  createCollection({
    slug: "hindi-hisab-dijiye",
    name: "हिसाब दीजिए",
    summary: "अदालत, अस्पताल, पंचायत: कागज पर और जमीन पर",
    cover: "parliament-steps",
    stories: [
      "hindi-zamanat-mili-rihai-nahin",
      "hindi-aspatal-ke-bahar",
      "hindi-pradhan-ji-kaun",
      "hindi-kasbe-ka-akhbar",
    ],
  }),
  createCollection({ slug: "hindi-podcast-row", name: "इस हफ्ते सुनिए", collections: ["hindi-diya-tale"] }),
  createCollection({
    slug: "hindi-diya-tale",
    name: "दीया तले",
    summary: "वे कहानियां, जो रोशनी के ठीक नीचे छूट जाती हैं",
    cover: "podcast-lamp",
    stories: ["hindi-diya-tale-kuen-ki-yaad"],
  }),
  createCollection({
    slug: "hindi-fursat",
    name: "फुरसत से",
    stories: [
      "hindi-chitthi-likhne-wala",
      "hindi-kitabwala",
      "hindi-bunkar-ka-beta",
      "hindi-raat-ka-radio-aakhri-show",
    ],
  }),
  createCollection({ slug: "hindi-ek-report-ka-kharch", name: "एक रिपोर्ट का खर्च उठाएं" }),
  createCollection({ slug: "hindi-chitthi", name: "हमारी चिट्ठियां" }),
];
