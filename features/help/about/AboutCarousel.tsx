import { View } from "react-native";

import { Picture } from "../../../components/Picture";
import { Swiper } from "../../../components/swiper/Swiper";
import { Text } from "../../../components/text/Text";
import { useTheme } from "../../../theme/useTheme";
import { useWindowSizes } from "../../../theme/useWindowSizes";

interface Slide {
  image: string;
  title: string;
  des?: string;
}

/** Pictures with a sentence each, as wide as the window. */
export function AboutCarousel({ data }: { data?: readonly Slide[] }) {
  const { colors } = useTheme();
  const { width, wp, hp } = useWindowSizes();
  if (!data?.length) return null;
  return (
    <Swiper width={width} gap={0} guide="swipe" style={{ paddingBottom: wp(6) }}>
      {data.map(({ image, title, des }) => (
        <View key={title} style={{ paddingHorizontal: 24 }}>
          <Picture
            source={image}
            style={{ width: "100%", height: hp(25), borderRadius: wp(2.33), backgroundColor: colors.secondaryBg }}
          />
          <Text set="regular.h6" style={{ marginVertical: 16, paddingRight: 24 }}>
            {title}
          </Text>
          {des ? <Text set="regular.h8">{des}</Text> : null}
        </View>
      ))}
    </Swiper>
  );
}
