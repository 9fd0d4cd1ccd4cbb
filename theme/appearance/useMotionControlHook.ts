import { AccessibilityInfo } from "react-native";

import { MoEngage } from "../../data/engagement/MoEngage";
import { deviceStorage } from "../../data/storage/deviceStorage";
import { lookUp } from "../../data/utilities/lookUp";
import { useTranslation } from "../../i18n/useTranslation";
import { mergeAppearance, type AppAccess } from "./appAccess";

interface MotionOption {
  /** "yes" takes the animations away, "no" keeps them, anything else leaves it to the device. */
  value: string;
  label: string;
}

interface Choice {
  motionRemoveSetting: MotionOption;
  setSelectedmotionIndex?: (index: number) => void;
  setMotionValue?: (option: MotionOption) => void;
  setOpenAnimationModal?: (isOpen: boolean) => void;
}

const motions = ["On", "Off", "system"] as const;
const indexOf = { no: 0, yes: 1 };

export function useMotionControlHook(access: AppAccess) {
  const { t } = useTranslation();

  const keep = async (motion: (typeof motions)[number]) => {
    const isReduced = await AccessibilityInfo.isReduceMotionEnabled();
    MoEngage.captureEvent(MoEngage.Events.APP_MOTION_SETTING_CHANGE, { appMotion: motion });
    const isSystem = motion === "system";
    const appMotion = isSystem ? (isReduced ? "Off" : "On") : motion;
    mergeAppearance(access, { appMotion });
    await deviceStorage.setItem("appMotion", appMotion);
    await deviceStorage.setItem("appMotionSetting", isSystem ? t("menu:System") : motion);
  };

  return {
    controlMotion({ motionRemoveSetting, setSelectedmotionIndex, setMotionValue, setOpenAnimationModal }: Choice) {
      const { value, label } = motionRemoveSetting;
      setMotionValue?.({ value, label });
      setOpenAnimationModal?.(false);
      const index = lookUp(indexOf, value) ?? 2;
      setSelectedmotionIndex?.(index);
      keep(motions[index] ?? "system").catch(() => undefined);
    },
  };
}
