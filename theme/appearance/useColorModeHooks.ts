import { MoEngage } from "../../data/engagement/MoEngage";
import { deviceStorage } from "../../data/storage/deviceStorage";
import { mergeAppearance, type AppAccess } from "./appAccess";
import { paletteName } from "./paletteName";
import { isSystemMode } from "./predicates";
import { useDeviceScheme } from "./useDeviceScheme";

/** Dark, light, or as the device. */
export function useColorModeHooks({ setDefaultTheme, appAccessSettings, setAppAccessSettings }: AppAccess) {
  const scheme = useDeviceScheme();
  const filter = appAccessSettings?.appAppearance?.accessColorMode;

  return {
    /** Takes the label that the reader saw. */
    handleColorModeChange(label: string) {
      deviceStorage.setItem("colorMode", label).catch(() => undefined);
      mergeAppearance(
        { setAppAccessSettings },
        { colorMode: label, ...(isSystemMode(label) && { colorScheme: scheme }) },
      );
      MoEngage.captureEvent(MoEngage.Events.APP_COLOR_MODE_CHANGE, { colorMode: label });
      const name = paletteName(label, filter, scheme);
      if (name) setDefaultTheme?.(name, false);
    },
  };
}
