import { useContext } from "react";

import { AppAccessContext } from "../data/contexts";
import { isMotionOFF } from "./appearance/predicates";

/** Whether the reader wants nothing to move. */
export function useMotionOff() {
  const { appAccessSettings } = useContext(AppAccessContext);
  return isMotionOFF(appAccessSettings?.appAppearance?.appMotion);
}
