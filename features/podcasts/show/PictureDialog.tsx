import type { PropsWithChildren } from "react";
import { ScrollView, StyleSheet } from "react-native";

import { CustomModal } from "../../../components/overlay/CustomModal";
import { Picture } from "../../../components/Picture";
import { Text } from "../../../components/text/Text";
import { useRhythm } from "../../../theme/useRhythm";
import { useTextLevels } from "../../../theme/useTextLevels";
import { useWindowSizes } from "../../../theme/useWindowSizes";

interface PictureDialogProps extends PropsWithChildren {
  visible: boolean;
  picture: number;
  title: string;
  text: string;
  onClose: () => void;
}

/** A dialog under a picture. */
export function PictureDialog({ visible, picture, title, text, onClose, children }: PictureDialogProps) {
  const { wp, hp } = useWindowSizes();
  const { space } = useRhythm();
  const { note } = useTextLevels();
  const size = Math.min(wp(34), hp(20));
  return (
    <CustomModal isVisible={visible} label={title} closeCallback={onClose} top="14%" propagateSwipe avoidKeyboard>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        style={styles.scroll}
        contentContainerStyle={{ padding: space.edge, gap: space.apart }}
      >
        <Picture source={picture} transition={0} style={[styles.picture, { width: size, height: size }]} />
        <Text accessibilityRole="header" set="semiBold.h5" style={styles.centred}>
          {title}
        </Text>
        <Text set={`regular.${note}`} tone="quiet" style={styles.centred}>
          {text}
        </Text>
        {children}
      </ScrollView>
    </CustomModal>
  );
}

const styles = StyleSheet.create({
  scroll: { flexGrow: 0 },
  picture: { alignSelf: "center" },
  centred: { textAlign: "center" },
});
