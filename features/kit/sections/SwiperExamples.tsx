import { View } from "react-native";

import { AppImage } from "../../../components/AppImage";
import { Swiper } from "../../../components/swiper/Swiper";
import { Text } from "../../../components/text/Text";
import { onboardingImages } from "../../../data/config/outlet";
import { getImageUrl } from "../../../data/utilities/images";
import { useSpacing } from "../../../theme/useSpacing";
import { useTheme } from "../../../theme/useTheme";
import { useWindowSizes } from "../../../theme/useWindowSizes";
import { KitSection, Note } from "../KitSection";

const awards = ["Best regional reporting", "Best explanatory series", "Best podcast on public health"];

export function SwiperExamples() {
  const { colors } = useTheme();
  const { width } = useWindowSizes();
  const { space, corner } = useSpacing();
  const contentWidth = width - 2 * space.lg;

  return (
    <KitSection
      name="Swiper"
      note="Each child is a page. The indicator below (dots, text or buttons) also changes pages with the keyboard and screen readers. Pages render shortly before they become visible."
    >
      <Swiper>
        {onboardingImages.map((imageKey) => (
          <AppImage
            key={imageKey}
            source={getImageUrl({ story: { picture: imageKey }, s3Key: "picture" })}
            style={{ aspectRatio: 3 / 2, borderRadius: corner.card, backgroundColor: colors.secondaryBg }}
          />
        ))}
      </Swiper>
      <Swiper pageWidth={contentWidth * 0.9} gap={contentWidth * 0.04} indicator="steps" tone="accent">
        {awards.map((award) => (
          <View
            key={award}
            style={{
              flex: 1,
              padding: space.lg,
              borderWidth: 1,
              borderRadius: corner.card,
              borderColor: colors.border,
            }}
          >
            <Text variant="semiBold.h6">{award}</Text>
          </View>
        ))}
      </Swiper>
      <Note>The next one changes pages automatically until it is touched.</Note>
      <Swiper pageWidth={contentWidth} gap={0} indicator="swipe" tone="signal" autoplayIntervalMs={4000}>
        {awards.map((award) => (
          <Text key={award} variant="regular.h6" style={{ textAlign: "center" }}>
            {award}
          </Text>
        ))}
      </Swiper>
    </KitSection>
  );
}
