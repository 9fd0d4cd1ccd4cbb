import { useIsFocused, useNavigation } from "@react-navigation/native";
import { useEffect, useEffectEvent } from "react";

import { backHandler } from "../platform/screen/backHandler";

/** Goes back as the header's control does, and notices whoever leaves by the phone's key as well. */
export function useGoBack(onLeave: () => void) {
  const { goBack } = useNavigation();
  const isFocused = useIsFocused();
  const left = useEffectEvent(onLeave);
  useEffect(() => {
    if (!isFocused) return;
    return backHandler.add(() => {
      left();
      return false;
    });
  }, [isFocused]);
  return () => {
    onLeave();
    goBack();
  };
}
