import type { PropsWithChildren } from "react";
import { ScrollView, StyleSheet } from "react-native";

import { useTranslation } from "../../i18n/useTranslation";
import type { Level } from "../../theme/typography";
import { useRhythm } from "../../theme/useRhythm";
import { Button } from "../Button";
import { Press } from "../Press";
import { CentredText } from "../text/CentredText";

export interface QuestionProps {
  visible: boolean;
  onConfirm?: () => void;
  onCancel?: () => void;
  confirmText?: string;
  cancelText?: string;
  title?: string;
  subTitle?: string;
  /** While it is set the question waits, and can't be closed. */
  loader?: boolean;
}

interface Answers extends PropsWithChildren<Omit<QuestionProps, "visible">> {
  titleColor: string;
  textColor: string;
  border?: boolean;
  confirmHint: string;
  cancelLevel: Level;
  isShowCancel?: boolean;
}

/** What a dialog asks, and the answers to it. */
export function Question(props: Answers) {
  const { t } = useTranslation();
  const {
    title,
    subTitle,
    children,
    onConfirm,
    onCancel,
    confirmText = t("common:Continue"),
    cancelText = t("common:Cancel"),
    loader,
    isShowCancel = true,
  } = props;
  const { space, touch } = useRhythm();

  return (
    <ScrollView
      bounces={false}
      style={styles.scroll}
      contentContainerStyle={{
        padding: space.edge,
        paddingBottom: isShowCancel ? space.near : space.apart,
        gap: space.near,
      }}
    >
      {title ? (
        <CentredText accessibilityRole="header" set="medium.fieldTitle" style={{ color: props.titleColor }}>
          {title}
        </CentredText>
      ) : null}
      {subTitle ? (
        <CentredText set="regular.fieldText" style={{ color: props.textColor }}>
          {subTitle}
        </CentredText>
      ) : null}
      {children}
      <Button
        fullWidth
        border={props.border}
        value={confirmText}
        accessibilityHint={props.confirmHint}
        onClick={onConfirm}
        loader={loader}
      />
      {isShowCancel ? (
        <Press
          accessibilityLabel={cancelText}
          aria-disabled={loader}
          onPress={() => loader || onCancel?.()}
          style={[styles.cancel, { minHeight: touch }]}
        >
          <CentredText set={`reading.${props.cancelLevel}`}>{cancelText}</CentredText>
        </Press>
      ) : null}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  scroll: { flexGrow: 0 },
  cancel: { justifyContent: "center" },
});
