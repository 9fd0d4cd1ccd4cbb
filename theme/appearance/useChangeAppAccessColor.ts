import { MoEngage } from "../../data/engagement/MoEngage";
import { deviceStorage } from "../../data/storage/deviceStorage";
import { mergeAppearance, type AppAccess } from "./appAccess";
import { paletteName } from "./paletteName";
import { useDeviceScheme } from "./useDeviceScheme";

interface Choice extends Pick<AppAccess, "setDefaultTheme"> {
  /** The filter's label. */
  value: string;
  /** 0 dark, 1 light, 2 as the device. */
  selectedcolorIndex: number;
}

const modes = ["Dark", "Light", "System"];

/** The colour-blind filter. */
export function useChangeAppAccessColor({ setAppAccessSettings }: AppAccess) {
  const scheme = useDeviceScheme();

  const apply = async ({ setDefaultTheme, value, selectedcolorIndex }: Choice) => {
    const mode = modes[selectedcolorIndex];
    await deviceStorage.setItem("accessColorMode", value);
    await deviceStorage.setItem("colorMode", mode ?? "System");
    MoEngage.captureEvent(MoEngage.Events.APP_ACCESSBILITY_COLOR_MODE_CHANGE, { appAccessColorMode: value });
    mergeAppearance({ setAppAccessSettings }, { accessColorMode: value });
    const name = paletteName(mode, value, scheme);
    if (name) setDefaultTheme?.(name, false);
  };

  return { accessColorChange: (choice: Choice) => apply(choice).catch(() => undefined) };
}
