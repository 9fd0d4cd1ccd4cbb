import type { ComponentType } from "react";
import { StyleSheet, View } from "react-native";

import { useTranslation } from "../../i18n/useTranslation";
import { useMotionOff } from "../../theme/useMotionOff";
import { useRhythm } from "../../theme/useRhythm";
import { useTheme } from "../../theme/useTheme";
import { GetIcon } from "../icons/GetIcon";
import { Press } from "../Press";
import { Text } from "../text/Text";
import { PageDots, PageTurner, type PageDotsProps } from "./PageDots";

const Dots = (props: PageDotsProps) => <PageDots {...props} position={undefined} />;

/** Dots that follow the finger. Where nothing may move, the word says what to do. */
function Swipe(props: PageDotsProps) {
  const { t } = useTranslation();
  return useMotionOff() ? (
    <PageTurner {...props}>
      <Text set="bold.h9" tone="accent">
        {t("controls:swipe")}
      </Text>
    </PageTurner>
  ) : (
    <PageDots {...props} />
  );
}

/** A step back, the dots, a step on. */
function Steps(props: PageDotsProps) {
  const { count, page, onTurn } = props;
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { space, touch } = useRhythm();

  const step = (by: 1 | -1) => {
    const isBack = by < 0;
    const isEnd = page === (isBack ? 0 : count - 1);
    const colour = isEnd ? colors.NEUTRAL.neutral11 : colors.ACCENT.accent11;
    const icon = GetIcon(isBack ? "chevron-left|Feather" : "chevron-right|Feather", colour, 20);
    return (
      <Press
        accessibilityLabel={t(isBack ? "controls:previousSlide" : "controls:nextSlide")}
        accessibilityHint={t(isBack ? "controls:previousSlideHint" : "controls:nextSlideHint")}
        aria-disabled={isEnd}
        onPress={() => isEnd || onTurn(page + by)}
        style={[styles.row, { minHeight: touch, gap: space.close }]}
      >
        {isBack ? icon : null}
        <Text set="semiBold.note" style={{ color: colour }}>
          {t(isBack ? "controls:previous" : "controls:next")}
        </Text>
        {isBack ? null : icon}
      </Press>
    );
  };
  return (
    <View style={[styles.row, styles.steps]}>
      {step(-1)}
      <Dots {...props} />
      {step(1)}
    </View>
  );
}

/** What can stand under the pages of a swiper. */
export const guides = {
  dots: Dots,
  swipe: Swipe,
  steps: Steps,
  none: undefined,
} satisfies Record<string, ComponentType<PageDotsProps> | undefined>;

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center" },
  steps: { alignSelf: "stretch", justifyContent: "space-between" },
});
