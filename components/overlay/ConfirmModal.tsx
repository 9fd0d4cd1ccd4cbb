import { useTheme } from "../../theme/useTheme";
import { ConfirmContent, type ConfirmProps } from "./ConfirmContent";
import { CustomModal } from "./CustomModal";

/** Asks the user to confirm an action. Without a cancel button, the dialog only shows a message. */
export function ConfirmModal({ isShowCancel = true, ...confirmProps }: ConfirmProps & { isShowCancel?: boolean }) {
  const { visible, title, loader, onCancel } = confirmProps;
  const { colors } = useTheme();

  return (
    <CustomModal isVisible={visible} label={title ?? "Confirm Modal"} closeCallback={loader ? undefined : onCancel}>
      <ConfirmContent
        {...confirmProps}
        hasConfirmButtonBorder
        isShowCancel={isShowCancel}
        confirmAccessibilityHint="Press this to confirm your action."
        cancelFontSize="h6"
        titleColor={colors.ACCENT.accent11}
        textColor={colors.NEUTRAL.neutral12}
      />
    </CustomModal>
  );
}
