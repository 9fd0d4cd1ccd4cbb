import type { ComponentType } from "react";
import { StyleSheet, View } from "react-native";

import { useTranslation } from "../../i18n/useTranslation";
import { useMotionOff } from "../../theme/useMotionOff";
import { useSpacing } from "../../theme/useSpacing";
import { useTheme } from "../../theme/useTheme";
import { PressableOpacity } from "../PressableOpacity";
import { GetIcon } from "../icons/GetIcon";
import { Text } from "../text/Text";
import { PageDots, PageControl, type PageDotsProps } from "./PageDots";

const Dots = (props: PageDotsProps) => <PageDots {...props} position={undefined} />;

/** Dots that follow the finger. Where nothing may move, the word says what to do. */
function SwipeHint(props: PageDotsProps) {
  const { t } = useTranslation();
  return useMotionOff() ? (
    <PageControl {...props}>
      <Text variant="bold.h9" tone="accent">
        {t("controls:swipe")}
      </Text>
    </PageControl>
  ) : (
    <PageDots {...props} />
  );
}

/** A step back, the dots, a step on. */
function StepButtons(props: PageDotsProps) {
  const { count, page, onPageChange } = props;
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { space, minTouchSize } = useSpacing();

  const step = (by: 1 | -1) => {
    const isBack = by < 0;
    const isEnd = page === (isBack ? 0 : count - 1);
    const colour = isEnd ? colors.NEUTRAL.neutral11 : colors.ACCENT.accent11;
    const icon = GetIcon(isBack ? "chevron-left|Feather" : "chevron-right|Feather", colour, 20);
    return (
      <PressableOpacity
        accessibilityLabel={t(isBack ? "controls:previousSlide" : "controls:nextSlide")}
        accessibilityHint={t(isBack ? "controls:previousSlideHint" : "controls:nextSlideHint")}
        aria-disabled={isEnd}
        onPress={() => isEnd || onPageChange(page + by)}
        style={[styles.row, { minHeight: minTouchSize, gap: space.xs }]}
      >
        {isBack ? icon : null}
        <Text variant="semiBold.note" style={{ color: colour }}>
          {t(isBack ? "controls:previous" : "controls:next")}
        </Text>
        {isBack ? null : icon}
      </PressableOpacity>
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
export const pageIndicators = {
  dots: Dots,
  swipe: SwipeHint,
  steps: StepButtons,
  none: undefined,
} satisfies Record<string, ComponentType<PageDotsProps> | undefined>;

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center" },
  steps: { alignSelf: "stretch", justifyContent: "space-between" },
});
