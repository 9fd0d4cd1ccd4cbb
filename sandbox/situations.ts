import type { Reader } from "./content";
import type { Network, Rule } from "./server/conditions";
import { giveStory } from "./services/profile/gifts";
import type { World } from "./world";

interface Situation {
  name: string;
  /** Who is logged in. */
  reader?: Reader["situation"];
  /** A story that somebody gave to the reader, and whose link opens the app. */
  gift?: string;
  /** What else the phone remembers. */
  storage?: Readonly<Record<string, string>>;
  network?: Partial<Network>;
  rules?: readonly Rule[];
}

export const situations: readonly Situation[] = [
  { name: "Guest" },
  { name: "Subscriber", reader: "subscriber" },
  { name: "Expired", reader: "expired" },
  { name: "Offline start", network: { offline: true } },
  { name: "Slow network", network: { delay: 2500 } },
  { name: "Failing service", rules: [{ service: "content", status: 500 }] },
  { name: "Gifted link", reader: "free", gift: "mine-last-shift" },
  {
    name: "Hindi, dark, large",
    storage: {
      onBoarded: "true",
      isSkipped: "true",
      APP_LANG: "hi",
      currentProduct: "kesto_hi",
      colorMode: "Dark",
      selectedFont: "Large",
      globalFontSize: "1.5",
    },
  },
];

/** How the app opens: with what the phone remembers, and by which link. */
export interface Start {
  storage: Readonly<Record<string, string>>;
  link?: string;
}

export function startOf({ reader, gift, storage = {} }: Situation, world: World): Start {
  const account = reader && world.accounts.inSituation(reader);
  if (!account) return { storage };
  const link = gift ? giveStory(world, { storyId: gift, recipient: account.email }, "A friend") : undefined;
  return { storage: { ...storage, onBoarded: "true", cookie: world.accounts.cookie(account) }, link };
}
