import { useIsFocused, useNavigation } from "@react-navigation/native";
import { useEffect, useEffectEvent } from "react";

import { backKey } from "../platform/screen/backKey";

/** Goes back as the header's control does, and notices whoever leaves by the phone's key as well. */
export function useWayBack(onLeft: () => void) {
  const { goBack } = useNavigation();
  const isFocused = useIsFocused();
  const left = useEffectEvent(onLeft);
  useEffect(() => {
    if (!isFocused) return;
    return backKey.add(() => {
      left();
      return false;
    });
  }, [isFocused]);
  return () => {
    onLeft();
    goBack();
  };
}
