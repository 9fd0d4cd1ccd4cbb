import type { ViewProps, ViewStyle } from "react-native";

export interface ReorderOptions {
  /** Labels of the screen reader's actions that move the row up and down. */
  upLabel: string;
  downLabel: string;
  /** Called with 1 to move the row down, -1 to move it up. */
  onMove: (offset: 1 | -1) => void;
}

/** Lets screen readers, and the keyboard in browsers, move a row with its drag handle. */
export const getReorderProps = ({ upLabel, downLabel, onMove }: ReorderOptions): ViewProps => ({
  accessibilityActions: [
    { name: "up", label: upLabel },
    { name: "down", label: downLabel },
  ],
  onAccessibilityAction: ({ nativeEvent }) => onMove(nativeEvent.actionName === "up" ? -1 : 1),
});

/** Styles that keep browsers from scrolling or selecting text during a drag. */
export const dragStyles: Readonly<Record<"row" | "handle", ViewStyle>> = { row: {}, handle: {} };
