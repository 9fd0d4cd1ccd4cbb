import { MoEngage } from "../../data/engagement/MoEngage";
import { deviceStorage } from "../../data/storage/deviceStorage";
import { mergeAppearance, type AppAccess } from "./appAccess";

/** The font family for readers with dyslexia. */
export function useDyslexiaModeHooks(access: AppAccess) {
  return {
    /** `setIsOff` hears the opposite of the new state; `onDone` is called once it is stored. */
    handleDyslexiaModeChange(isOn: boolean | "system", setIsOff?: (isOff: boolean) => void, onDone?: () => void) {
      setIsOff?.(!isOn);
      MoEngage.captureEvent(MoEngage.Events.APP_DYSLEXIA_MODE_CHANGE, { appDyslexiaMode: isOn ? "On" : "Off" });
      const fontStyle = isOn ? "dyslexia" : "";
      deviceStorage.setItem("fontStyle", fontStyle).then(
        () => {
          mergeAppearance(access, { fontStyle });
          onDone?.();
        },
        () => undefined,
      );
    },
  };
}
