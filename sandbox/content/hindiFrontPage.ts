/*
 * Builds a Hindi home screen with a single hero row, which finds its stories through the second
 * collection's slug.
 */
import { collection } from "./desk/collection";

export const hindiFrontPage = [
  collection({
    slug: "app-hindi-home",
    name: "Kestoria हिंदी",
    collections: [{ collection: "hindi-mukhya-khabrein", layout: "AppHeroWithThreestory" }],
  }),
  collection({ slug: "hindi-mukhya-khabrein", name: "मुख्य ख़बरें", stories: ["hindi-tanker-ki-ghanti"] }),
];
