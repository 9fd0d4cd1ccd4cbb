import { useContext } from "react";

import { AppAccessContext } from "../data/contexts";
import { isMotionOFF } from "./appearance/predicates";

/** Returns whether reduced motion is on. */
export function useMotionOff() {
  const { appAccessSettings } = useContext(AppAccessContext);
  return isMotionOFF(appAccessSettings?.appAppearance?.appMotion);
}
