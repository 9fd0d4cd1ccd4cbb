import { useIsFocused, useNavigation } from "@react-navigation/native";
import { useEffect, useEffectEvent } from "react";

import { backHandler } from "../platform/screen/backHandler";

/**
 * Returns a handler for the header's back button. Also calls `onLeave` when the user presses the system's back button.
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
