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

/** One dot per page. The highlight moves to another dot without an animation. */
const Dots = (props: PageDotsProps) => <PageDots {...props} position={undefined} />;

/**
 * One dot per page. The highlight fades from dot to dot during a swipe. If the user has turned off motion, shows the
 * text "Swipe" instead.
 */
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

/** Dots between a "Previous" and a "Next" button. */
function DotsBetweenButtons(props: PageDotsProps) {
  const { count, page, onPageChange } = props;
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { space, minTouchSize } = useSpacing();

  const renderPreviousOrNextButton = (pageOffset: 1 | -1) => {
    const isBack = pageOffset < 0;
    const isDisabled = page === (isBack ? 0 : count - 1);
    const color = isDisabled ? colors.NEUTRAL.neutral11 : colors.ACCENT.accent11;
    const icon = GetIcon(isBack ? "chevron-left|Feather" : "chevron-right|Feather", color, 20);
    return (
      <PressableOpacity
        accessibilityLabel={t(isBack ? "controls:previousSlide" : "controls:nextSlide")}
        accessibilityHint={t(isBack ? "controls:previousSlideHint" : "controls:nextSlideHint")}
        aria-disabled={isDisabled}
        onPress={() => isDisabled || onPageChange(page + pageOffset)}
        style={[styles.row, { minHeight: minTouchSize, gap: space.xs }]}
      >
        {isBack ? icon : null}
        <Text variant="semiBold.note" style={{ color }}>
          {t(isBack ? "controls:previous" : "controls:next")}
        </Text>
        {isBack ? null : icon}
      </PressableOpacity>
    );
  };
  return (
    <View style={[styles.row, styles.steps]}>
      {renderPreviousOrNextButton(-1)}
      <Dots {...props} />
      {renderPreviousOrNextButton(1)}
    </View>
  );
}

/** Indicators that a `Swiper` can show below its pages. */
export const pageIndicators = {
  dots: Dots,
  swipe: SwipeHint,
  steps: DotsBetweenButtons,
  none: undefined,
} satisfies Record<string, ComponentType<PageDotsProps> | undefined>;

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center" },
  steps: { alignSelf: "stretch", justifyContent: "space-between" },
});
