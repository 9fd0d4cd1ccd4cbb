import type { Network, Rule } from "./server/conditions";

export interface Situation {
  name: string;
  /** What the phone remembers when the app opens; nothing else. */
  storage?: Readonly<Record<string, string>>;
  network?: Partial<Network>;
  rules?: readonly Rule[];
}

export const situations: readonly Situation[] = [
  { name: "Guest" },
  { name: "Offline start", network: { offline: true } },
  { name: "Slow network", network: { delay: 2500 } },
  { name: "Failing service", rules: [{ service: "content", status: 500 }] },
];
