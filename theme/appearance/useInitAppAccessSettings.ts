import { useEffect } from "react";

import { chosenLook } from "../../data/state/shared";
import { deviceStorage } from "../../data/storage/deviceStorage";
import { languageReady } from "../../i18n/i18n";
import { connectivity } from "../../platform/network/connectivity";
import { change, holdChoice, showLook } from "./choose";
import { device } from "./device";
import { applyPalette, settings, valueOf, type LookSetting } from "./settings";

async function restore<Name extends LookSetting>(name: Name) {
  const text = await deviceStorage.getItem(settings[name].key);
  const value = text === null ? undefined : valueOf(name, text);
  if (value && !chosenLook.get()[name]) holdChoice(name, value);
}

function followPhone() {
  const { colorMode, reducedMotion } = chosenLook.get();
  if (reducedMotion === "system") showLook(settings.reducedMotion.shown(reducedMotion));
  if (colorMode === "system") showLook({ colorMode: device.scheme });
  if (colorMode) applyPalette();
}

async function restoreLook() {
  const names = Object.keys(settings) as LookSetting[];
  await Promise.allSettled(names.map(restore));
  followPhone();

  // An edition that was chosen without a connection waits for a start with one.
  await languageReady;
  const { productMode } = chosenLook.get();
  if (productMode && productMode !== settings.productMode.default && connectivity.isOnline())
    await change("productMode", productMode);
}

/** Brings back what the reader chose, and follows the phone where they leave the app's look to it. */
export function useInitAppAccessSettings() {
  useEffect(() => {
    restoreLook().catch(() => undefined);
    return device.follow(followPhone);
  }, []);
}
