import { StyleSheet } from "react-native";

import { useFontStyleHooks } from "../../theme/useFontStyleHooks";
import { useTheme } from "../../theme/useTheme";
import { Text } from "../text/Text";
import { CustomModal } from "./CustomModal";
import { Question, type QuestionProps } from "./Question";

/** Asks a question, or tells something before the next step. */
export function ConfirmModal({ isShowCancel = true, ...question }: QuestionProps & { isShowCancel?: boolean }) {
  const { visible, title, subTitle, loader, onCancel } = question;
  const { colors } = useTheme();
  const { typography } = useFontStyleHooks();

  return (
    <CustomModal isVisible={visible} label={title ?? "Confirm Modal"} closeCallback={loader ? undefined : onCancel}>
      <Question
        {...question}
        border
        isShowCancel={isShowCancel}
        confirmHint="Press this to confirm your action."
        cancelStyle={typography.regular.h6}
      >
        {title ? (
          <Text
            accessibilityRole="header"
            style={[typography.medium.h6, styles.centred, { color: colors.ACCENT.accent11 }]}
          >
            {title}
          </Text>
        ) : null}
        {subTitle ? (
          <Text style={[typography.regular.h8, styles.centred, { color: colors.NEUTRAL.neutral12 }]}>{subTitle}</Text>
        ) : null}
      </Question>
    </CustomModal>
  );
}

const styles = StyleSheet.create({ centred: { textAlign: "center" } });
