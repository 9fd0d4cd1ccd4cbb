import { useEffect } from "react";

import type { AppAppearance } from "../../data/records/appearance";
import type { AxProfile } from "../../data/records/reader";
import { deviceStorage } from "../../data/storage/deviceStorage";
import { mergeAppearance, type AppAccess } from "./appAccess";
import { paletteName } from "./paletteName";
import { isSystemMode } from "./predicates";
import { useDeviceMotion } from "./useDeviceMotion";
import { useDeviceScheme } from "./useDeviceScheme";
import { useSyncLocalToBackendAppAccess } from "./useSyncLocalToBackendAppAccess";

type Field = "currentProduct" | "globalFontSize" | "appMotion" | "fontStyle";
const fields: readonly Field[] = ["currentProduct", "globalFontSize", "appMotion", "fontStyle"];

async function stored(field: Field): Promise<AppAppearance> {
  const text = (await deviceStorage.getItem(field)) ?? undefined;
  return { [field]: text && field === "globalFontSize" ? Number(text) : text };
}

/** Brings back what the reader chose, and follows the device for readers who want that. */
export function useInitAppAccessSettings({
  setAppAccessSettings,
  setDefaultTheme,
  axProfile,
}: AppAccess & { axProfile?: AxProfile }) {
  const scheme = useDeviceScheme();
  const { syncLtoBSettings } = useSyncLocalToBackendAppAccess();
  const email = axProfile?.email;

  useEffect(() => {
    for (const field of fields)
      stored(field).then(
        (setting) => mergeAppearance({ setAppAccessSettings }, setting),
        () => undefined,
      );
    return () => setAppAccessSettings?.({});
  }, [setAppAccessSettings]);

  useDeviceMotion({ setAppAccessSettings });

  useEffect(() => {
    const applyColours = async () => {
      const mode = await deviceStorage.getItem("colorMode");
      const filter = await deviceStorage.getItem("accessColorMode");
      const isSystem = isSystemMode(mode);
      mergeAppearance(
        { setAppAccessSettings },
        { colorMode: isSystem ? scheme : (mode ?? undefined), accessColorMode: filter ?? undefined },
      );
      const name = paletteName(mode, filter, scheme);
      if (name) setDefaultTheme?.(name, false);
      if (isSystem && email) await syncLtoBSettings({ body: { email, colorMode: "system" } });
    };
    applyColours().catch(() => undefined);
  }, [scheme, email, setAppAccessSettings, setDefaultTheme, syncLtoBSettings]);
}
