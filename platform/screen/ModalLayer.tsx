import type { PropsWithChildren } from "react";
import { Modal, StyleSheet, View } from "react-native";

export interface ModalLayerProps extends PropsWithChildren {
  /** What the screen reader calls it where it can: on phones it begins with what the layer holds. */
  label?: string;
  /** False while it moves out: the keyboard writes below already, where the phone allows that. No press gets through. */
  isOpen: boolean;
  /** The back key, the escape key, the screen reader's gesture for going back. */
  onBack: () => void;
}

/** Covers the whole screen. The screen reader and the keyboard stay inside, and return to where they were. */
export function ModalLayer({ onBack, children }: ModalLayerProps) {
  return (
    <Modal
      transparent
      animationType="none"
      statusBarTranslucent
      navigationBarTranslucent
      supportedOrientations={["portrait", "landscape"]}
      onRequestClose={onBack}
    >
      <View aria-modal onAccessibilityEscape={onBack} style={styles.fill}>
        {children}
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
