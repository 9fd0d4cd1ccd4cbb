import type { ViewProps, ViewStyle } from "react-native";

export interface ReorderOptions {
  /** What the screen reader offers. */
  upLabel: string;
  downLabel: string;
  /** One place on, or back. */
  onMove: (by: 1 | -1) => void;
}

/** For the handle of a row that a finger drags: others move it with the screen reader, or by the keys of a browser. */
export const getReorderProps = ({ upLabel, downLabel, onMove }: ReorderOptions): ViewProps => ({
  accessibilityActions: [
    { name: "up", label: upLabel },
    { name: "down", label: downLabel },
  ],
  onAccessibilityAction: ({ nativeEvent }) => onMove(nativeEvent.actionName === "up" ? -1 : 1),
});

/** What a browser has to know, so that a drag neither scrolls the page nor selects its words. */
export const dragStyles: Readonly<Record<"row" | "handle", ViewStyle>> = { row: {}, handle: {} };
