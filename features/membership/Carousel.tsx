import { StyleSheet, View } from "react-native";

import { Swiper } from "../../components/swiper/Swiper";
import { Text } from "../../components/text/Text";
import { useRhythm } from "../../theme/useRhythm";
import { useTextLevels } from "../../theme/useTextLevels";
import { useWindowSizes } from "../../theme/useWindowSizes";

/** Awards, one after the other. */
export function Carousel({ data }: { data: readonly { title: string; des: string }[] }) {
  const { width } = useWindowSizes();
  const { space } = useRhythm();
  const { text, note } = useTextLevels();
  return (
    <Swiper width={width} gap={0} guide="swipe" tone="accent">
      {data.map(({ title, des }) => (
        <View key={title} style={{ paddingHorizontal: space.part, gap: space.near }}>
          <Text set={`semiBold.${text}`} style={[styles.centred, styles.title]}>
            {title}
          </Text>
          <Text set={`regular.${note}`} tone="quiet" style={styles.centred}>
            {des}
          </Text>
        </View>
      ))}
    </Swiper>
  );
}

const styles = StyleSheet.create({ centred: { textAlign: "center" }, title: { textDecorationLine: "underline" } });
