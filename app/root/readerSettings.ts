import { PixelRatio } from "react-native";

import { PREFERENCES_BASE_URL } from "../../data/config/settings";
import { under } from "../../data/endpoints/pathSegment";
import { outsideClient } from "../../data/http/apiClient";
import type { Look, PreferencesBody } from "../../data/records/appearance";
import type { AxProfile } from "../../data/records/reader";
import { saveReaderProfile } from "../../data/session/saveReaderProfile";
import { chosenLook } from "../../data/state/shared";
import { getDashboard } from "../../data/store/tree";
import { lookUp } from "../../data/utilities/lookUp";
import { change } from "../../theme/appearance/choose";
import { editions } from "../../theme/appearance/editions";
import { knownSettings } from "../../theme/appearance/knownSettings";
import { syncLtoBSettings } from "../../theme/appearance/preferencesServer";
import { settings, valueFrom, type LookSetting } from "../../theme/appearance/settings";
import { textSizeAt, textSizes } from "../../theme/appearance/textSizes";
import { settleSettings } from "./settleSettings";

const names = Object.keys(settings) as LookSetting[];
const fill = (valueOf: (name: LookSetting) => string) =>
  Object.fromEntries(names.map((name) => [name, valueOf(name)])) as unknown as Look;

/** What the app does by itself stands in for what was never chosen. */
const settingsHere = () => fill((name) => chosenLook.get()[name] ?? settings[name].default);

function takeOver(taken: Partial<Look>) {
  for (const name of Object.keys(taken) as LookSetting[]) change(name, taken[name] as never).catch(() => undefined);
}

const preferencesOf = under(`${PREFERENCES_BASE_URL}/preferences/`);

const isText = (value: unknown) => typeof value === "string";
/** A record without these would switch off what the reader needs to read at all. */
const isWhole = ({ disabilityFilter, dyslexiaMode, fontSize, reducedMotion }: PreferencesBody) =>
  [disabilityFilter, dyslexiaMode, fontSize].every(isText) && (isText(reducedMotion) || reducedMotion === null);

const syncLocalSettingsToBackend = (email: string) => syncLtoBSettings({ body: { email, ...settingsHere() } });

async function syncBackendSettingToLocal(email: string, body: PreferencesBody) {
  if (!isWhole(body)) return;
  const there = fill((name) => valueFrom(name, body[name]));
  const { taken, unsent } = settleSettings({ here: settingsHere(), there, known: await knownSettings.get(email) });
  await knownSettings.keep({ email, ...there });
  takeOver(taken);
  if (Object.keys(unsent).length) await syncLtoBSettings({ body: { email, ...unsent } });
}

/**
 * Brings the reader's settings to this phone, and this phone's to the others. Goes unheard when the server can't be
 * reached: the next start asks again.
 */
export async function fetchUserAppSettings(email: string | undefined) {
  if (!email) return;
  const answer = await outsideClient
    .get<PreferencesBody>(preferencesOf`${email}`, { validateStatus: () => true })
    .catch(() => undefined);
  if (getDashboard().axProfile.email !== email) return; // somebody else reads by now
  if (answer?.status === 200) await syncBackendSettingToLocal(email, answer.data);
  if (answer?.status === 404) await syncLocalSettingsToBackend(email);
}

type ProfileSettings = Pick<AxProfile, "language" | "font_size">;

/** What the reader's record says of the app's look. */
const lookOf = ({ language, font_size }: ProfileSettings): Partial<Look> => ({
  productMode: lookUp(editions, language)?.product,
  fontSize:
    font_size === "System"
      ? textSizeAt(PixelRatio.getFontScale()).sent
      : textSizes.find(({ name }) => name === font_size)?.sent,
});

/** Language and text size follow the reader's record; what it lacks, it takes from this phone. */
export async function settleProfile({ email = "", language, font_size }: AxProfile) {
  const known = lookOf(await knownSettings.get(email));
  const { taken, unsent } = settleSettings({ here: settingsHere(), there: lookOf({ language, font_size }), known });
  await knownSettings.keep({ email, language, font_size });
  takeOver(taken);
  const told = (Object.keys(unsent) as LookSetting[]).map((name) => settings[name].profile?.(unsent[name] as never));
  if (told.length) saveReaderProfile(Object.assign({}, ...told));
}
