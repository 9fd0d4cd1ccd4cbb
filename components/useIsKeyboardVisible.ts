import { useEffect, useState } from "react";
import { Keyboard } from "react-native";

export function useIsKeyboardVisible() {
  const [isVisible, setIsVisible] = useState(false);
  useEffect(() => {
    const listeners = [
      Keyboard.addListener("keyboardDidShow", () => setIsVisible(true)),
      Keyboard.addListener("keyboardDidHide", () => setIsVisible(false)),
    ];
    return () => listeners.forEach((listener) => listener.remove());
  }, []);
  return isVisible;
}
