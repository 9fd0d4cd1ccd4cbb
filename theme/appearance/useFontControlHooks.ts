import { useContext } from "react";

import { AppAccessContext } from "../../data/contexts";
import { MoEngage } from "../../data/engagement/MoEngage";
import type { AppAppearance } from "../../data/records/appearance";
import { deviceStorage } from "../../data/storage/deviceStorage";
import { useFontsizeHooks } from "../useFontsizeHooks";
import { mergeAppearance, type AppAccess } from "./appAccess";
import { textSizeAt } from "./textSizes";

type Scale = NonNullable<AppAppearance["globalFontSize"]>;

/** The app's text size as a scale, for a slider. */
export function useFontControlHooks(access: AppAccess) {
  const { appAccessSettings } = useContext(AppAccessContext);
  const { onChangeFont } = useFontsizeHooks();

  return {
    fontSize: appAccessSettings?.appAppearance?.globalFontSize ?? 1,
    handleSliderChange(scale: Scale) {
      const { name: selectedSize } = textSizeAt(scale);
      deviceStorage.setItem("globalFontSize", String(scale)).catch(() => undefined);
      mergeAppearance(access, { globalFontSize: scale });
      MoEngage.captureEvent(MoEngage.Events.APP_FONT_SIZE_CHANGE, { selectedSize });
      onChangeFont(selectedSize);
    },
  };
}
