import { StyleSheet } from "react-native";

import { useTheme } from "../../theme/useTheme";
import { Text } from "../text/Text";
import { CustomModal, type DialogToast } from "./CustomModal";
import { Question, type QuestionProps } from "./Question";

interface ConfirmSheetProps extends QuestionProps, DialogToast {
  /** Stands before the link, and only with one. */
  extraInfo?: string;
  url?: string;
  onPressUrl?: (url: string) => void;
}

/** Asks before something is lost. */
export function ConfirmSheet(props: ConfirmSheetProps) {
  const { visible, title, extraInfo, url, onPressUrl, loader, onCancel } = props;
  const { showToast, toastMessage, toastType, closeToastMessage, ...question } = props;
  const { colors } = useTheme();

  return (
    <CustomModal
      isVisible={visible}
      label={title}
      closeCallback={loader ? undefined : onCancel}
      {...{ showToast, toastMessage, toastType, closeToastMessage }}
    >
      <Question
        {...question}
        confirmHint="Press this to confirm your text."
        cancelLevel="h7"
        titleColor={colors.NEUTRAL.neutral12}
        textColor={colors.NEUTRAL.neutral11}
      >
        {url ? (
          <Text set="regular.h8" tone="quiet" style={styles.centred}>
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
      </Question>
    </CustomModal>
  );
}

const styles = StyleSheet.create({ centred: { textAlign: "center" }, link: { textDecorationLine: "underline" } });
