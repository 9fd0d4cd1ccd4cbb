import type { PropsWithChildren } from "react";
import { ScrollView, StyleSheet } from "react-native";

import { GetIcon } from "../../../components/icons/GetIcon";
import { CustomModal } from "../../../components/overlay/CustomModal";
import { Picture } from "../../../components/Picture";
import { Press } from "../../../components/Press";
import { CentredText } from "../../../components/text/CentredText";
import { useRhythm } from "../../../theme/useRhythm";
import { useTheme } from "../../../theme/useTheme";
import { useWindowSizes } from "../../../theme/useWindowSizes";

interface PictureDialogProps extends PropsWithChildren {
  visible: boolean;
  picture: number;
  title?: string;
  text: string;
  /** With it the dialog has a cross. */
  closeLabel?: string;
  onClose: () => void;
}

/** A dialog under a picture. */
export function PictureDialog({ visible, picture, title, text, closeLabel, onClose, children }: PictureDialogProps) {
  const { wp, hp } = useWindowSizes();
  const { colors } = useTheme();
  const { space, touch } = useRhythm();
  const size = Math.min(wp(34), hp(20));
  return (
    <CustomModal isVisible={visible} label={title} closeCallback={onClose} top="14%" propagateSwipe avoidKeyboard>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        style={styles.scroll}
        contentContainerStyle={{ padding: space.edge, gap: space.apart }}
      >
        <Picture source={picture} transition={0} style={[styles.picture, { width: size, height: size }]} />
        {title ? (
          <CentredText accessibilityRole="header" set="semiBold.h5">
            {title}
          </CentredText>
        ) : null}
        <CentredText set="regular.note" tone="quiet">
          {text}
        </CentredText>
        {children}
        {closeLabel ? (
          <Press
            accessibilityLabel={closeLabel}
            onPress={onClose}
            style={[styles.close, { width: touch, height: touch }]}
          >
            {GetIcon("x|Feather", colors.NEUTRAL.neutral12)}
          </Press>
        ) : null}
      </ScrollView>
    </CustomModal>
  );
}

const styles = StyleSheet.create({
  scroll: { flexGrow: 0 },
  picture: { alignSelf: "center" },
  close: { position: "absolute", top: 8, right: 8, alignItems: "center", justifyContent: "center" },
});
