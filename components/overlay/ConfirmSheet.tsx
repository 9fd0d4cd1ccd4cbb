import { StyleSheet } from "react-native";

import { useTheme } from "../../theme/useTheme";
import { Text } from "../text/Text";
import { ConfirmContent, type ConfirmProps } from "./ConfirmContent";
import { CustomModal, type DialogToast } from "./CustomModal";

interface ConfirmSheetProps extends ConfirmProps, DialogToast {
  /** Text before the link. */
  extraInfo?: string;
  /** URL of a web page with more information, which the dialog shows as a link. */
  url?: string;
  /** Called when the user presses the link. */
  onPressUrl?: (url: string) => void;
}

/** Dialog that asks for confirmation before something is deleted. */
export function ConfirmSheet(props: ConfirmSheetProps) {
  const { visible, title, extraInfo, url, onPressUrl, loader, onCancel } = props;
  const { showToast, toastMessage, toastType, closeToastMessage, ...confirmProps } = props;
  const { colors } = useTheme();

  return (
    <CustomModal
      isVisible={visible}
      label={title}
      closeCallback={loader ? undefined : onCancel}
      {...{ showToast, toastMessage, toastType, closeToastMessage }}
    >
      <ConfirmContent
        {...confirmProps}
        confirmAccessibilityHint="Press this to confirm your text."
        cancelFontSize="h7"
        titleColor={colors.NEUTRAL.neutral12}
        textColor={colors.NEUTRAL.neutral11}
      >
        {url ? (
          <Text variant="regular.h8" tone="quiet" style={styles.centred}>
            {extraInfo}{" "}
            <Text
              accessibilityRole="link"
              onPress={() => onPressUrl?.(url)}
              style={[styles.link, { color: colors.red }]}
            >
              {url}{" "}
            </Text>
          </Text>
        ) : null}
      </ConfirmContent>
    </CustomModal>
  );
}

const styles = StyleSheet.create({ centred: { textAlign: "center" }, link: { textDecorationLine: "underline" } });
