import { View } from "react-native";

import { Picture } from "../../../components/Picture";
import { Swiper } from "../../../components/swiper/Swiper";
import { Text } from "../../../components/text/Text";
import { welcomePictures } from "../../../data/config/outlet";
import { getImageUrl } from "../../../data/utilities/images";
import { useRhythm } from "../../../theme/useRhythm";
import { useTheme } from "../../../theme/useTheme";
import { useWindowSizes } from "../../../theme/useWindowSizes";
import { KitSection, Note } from "../KitSection";

const awards = ["Best regional reporting", "Best explanatory series", "Best podcast on public health"];

/** Pages that turn: pictures, cards, words. */
export function Swipers() {
  const { colors } = useTheme();
  const { width } = useWindowSizes();
  const { space, corner } = useRhythm();
  const full = width - 2 * space.edge;

  return (
    <KitSection
      name="Swiper"
      note="Each child is a page. Dots, words or buttons stand below; keys and screen readers turn the pages there. Pages are drawn as they come near."
    >
      <Swiper>
        {welcomePictures.map((picture) => (
          <Picture
            key={picture}
            source={getImageUrl({ story: { picture }, s3Key: "picture" })}
            style={{ aspectRatio: 3 / 2, borderRadius: corner.card, backgroundColor: colors.secondaryBg }}
          />
        ))}
      </Swiper>
      <Swiper width={full * 0.9} gap={full * 0.04} guide="steps" tone="accent">
        {awards.map((award) => (
          <View
            key={award}
            style={{
              flex: 1,
              padding: space.edge,
              borderWidth: 1,
              borderRadius: corner.card,
              borderColor: colors.border,
            }}
          >
            <Text set="semiBold.h6">{award}</Text>
          </View>
        ))}
      </Swiper>
      <Note>The next one turns by itself, until it is touched.</Note>
      <Swiper width={full} gap={0} guide="swipe" tone="signal" autoplay={4000}>
        {awards.map((award) => (
          <Text key={award} set="regular.h6" style={{ textAlign: "center" }}>
            {award}
          </Text>
        ))}
      </Swiper>
    </KitSection>
  );
}
