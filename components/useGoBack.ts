import { useIsFocused, useNavigation } from "@react-navigation/native";
import { useEffect, useEffectEvent } from "react";

import { backHandler } from "../platform/screen/backHandler";

/**
 * Returns a handler for the header's back button. It calls `onLeave` and goes back. The system's back button calls
 * `onLeave`, too.
 */
export function useGoBack(onLeave: () => void) {
  const { goBack } = useNavigation();
  const isFocused = useIsFocused();
  const handleLeave = useEffectEvent(onLeave);
  useEffect(() => {
    if (!isFocused) return;
    return backHandler.add(() => {
      handleLeave();
      return false;
    });
  }, [isFocused]);
  return () => {
    onLeave();
    goBack();
  };
}
