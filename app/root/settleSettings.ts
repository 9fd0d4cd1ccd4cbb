import type { PreferencesBody } from "../../data/records/appearance";

/** In the order in which they are taken over. */
const settingNames = [
  "productMode",
  "disabilityFilter",
  "colorMode",
  "dyslexiaMode",
  "fontSize",
  "reducedMotion",
] as const;
export type SettingName = (typeof settingNames)[number];

interface Sides {
  here: PreferencesBody;
  there: PreferencesBody;
  /** What the server held when this device last heard or told. */
  known: Readonly<Record<string, unknown>>;
}

const word = (value: string | null | undefined) => (value ?? "").toLowerCase();

/** Where both sides differ, a change made elsewhere is taken over, and one that was made here alone is sent. */
export function settleSettings({ here, there, known }: Sides) {
  const differing = settingNames.filter((name) => word(here[name]) !== word(there[name]));
  const isNews = (name: SettingName) => known[name] !== word(there[name]);
  return {
    taken: differing.filter(isNews),
    unsent: Object.fromEntries(
      differing.filter((name) => !isNews(name)).map((name) => [name, here[name]]),
    ) as PreferencesBody,
    known: Object.fromEntries(settingNames.map((name) => [name, word(there[name])])),
  };
}
