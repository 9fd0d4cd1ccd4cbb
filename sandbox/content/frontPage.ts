import { collection } from "./desk/collection";

export const frontPage = [
  collection({
    slug: "app-home",
    name: "Kestoria",
    collections: [{ collection: "top-stories", layout: "AppHeroWithThreestory" }],
  }),
  collection({ slug: "top-stories", name: "Top Stories", stories: ["delta-soil", "one-nurse-sixty-two-beds", "dam-gates-at-night"] }),
];
