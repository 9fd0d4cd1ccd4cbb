import { View } from "react-native";

import { AppImage } from "../../../components/AppImage";
import { Swiper } from "../../../components/swiper/Swiper";
import { Text } from "../../../components/text/Text";
import { useTheme } from "../../../theme/useTheme";
import { useWindowSizes } from "../../../theme/useWindowSizes";

/** Full-width images with captions. */
export function AboutCarousel({ data }: { data: readonly { image: string; title: string }[] }) {
  const { colors } = useTheme();
  const { wp, hp } = useWindowSizes();
  return (
    <Swiper isFullWidth indicator="swipe" style={{ paddingBottom: wp(6) }}>
      {data.map(({ image, title }) => (
        <View key={title} style={{ paddingHorizontal: 24 }}>
          <AppImage
            source={image}
            style={{ width: "100%", height: hp(25), borderRadius: wp(2.33), backgroundColor: colors.secondaryBg }}
          />
          <Text variant="regular.h6" style={{ marginVertical: 16, paddingRight: 24 }}>
            {title}
          </Text>
        </View>
      ))}
    </Swiper>
  );
}
