import type { PropsWithChildren } from "react";
import { ScrollView, StyleSheet } from "react-native";

import { useTranslation } from "../../i18n/useTranslation";
import type { TextStyle } from "../../theme/typography";
import { useRhythm } from "../../theme/useRhythm";
import { useStoryFont } from "../../theme/useStoryFont";
import { useTheme } from "../../theme/useTheme";
import { Button } from "../Button";
import { Press } from "../Press";
import { Text } from "../text/Text";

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
  cancelStyle: TextStyle;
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
  const { colors } = useTheme();
  const { space, touch } = useRhythm();
  const fontFamily = useStoryFont();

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
        <Text accessibilityRole="header" set="medium.h6" style={[styles.centred, { color: props.titleColor }]}>
          {title}
        </Text>
      ) : null}
      {subTitle ? (
        <Text set="regular.h8" style={[styles.centred, { color: props.textColor }]}>
          {subTitle}
        </Text>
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
          <Text style={[props.cancelStyle, styles.centred, { fontFamily, color: colors.NEUTRAL.neutral12 }]}>
            {cancelText}
          </Text>
        </Press>
      ) : null}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  scroll: { flexGrow: 0 },
  cancel: { justifyContent: "center" },
  centred: { textAlign: "center" },
});
