import { useTheme } from "../../theme/useTheme";
import { CustomModal } from "./CustomModal";
import { Question, type QuestionProps } from "./Question";

/** Asks a question, or tells something before the next step. */
export function ConfirmModal({ isShowCancel = true, ...question }: QuestionProps & { isShowCancel?: boolean }) {
  const { visible, title, loader, onCancel } = question;
  const { colors } = useTheme();

  return (
    <CustomModal isVisible={visible} label={title ?? "Confirm Modal"} closeCallback={loader ? undefined : onCancel}>
      <Question
        {...question}
        border
        isShowCancel={isShowCancel}
        confirmHint="Press this to confirm your action."
        cancelLevel="h6"
        titleColor={colors.ACCENT.accent11}
        textColor={colors.NEUTRAL.neutral12}
      />
    </CustomModal>
  );
}
