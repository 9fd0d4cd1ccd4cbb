import { StyleSheet, View } from "react-native";

import { Picture } from "../../components/Picture";
import { Text } from "../../components/text/Text";
import { getImageUrl } from "../../data/utilities/images";
import { useRhythm } from "../../theme/useRhythm";
import { useTheme } from "../../theme/useTheme";
import { useWindowSizes } from "../../theme/useWindowSizes";

interface WelcomePageProps {
  /** Its key in the picture store. */
  picture: string;
  title: string;
  description: string;
}

export function WelcomePage({ picture, title, description }: WelcomePageProps) {
  const { colors } = useTheme();
  const { width, isLandscape } = useWindowSizes();
  const { space, corner } = useRhythm();
  const level = isLandscape ? "h5" : "h1";

  return (
    <View style={[styles.page, { width, padding: space.edge, gap: space.part }, isLandscape && styles.wide]}>
      <Picture
        source={getImageUrl({ story: { picture }, s3Key: "picture" })}
        style={[styles.picture, { borderRadius: corner.card, backgroundColor: colors.secondaryBg }]}
      />
      <View style={[isLandscape && styles.half, { gap: space.near }]}>
        <Text set={`bold.${level}`}>{title}</Text>
        {description ? (
          <Text set={`regular.${isLandscape ? "h8" : "h6"}`} tone="quiet">
            {description}
          </Text>
        ) : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  wide: { flexDirection: "row", alignItems: "center" },
  picture: { flex: 1, alignSelf: "stretch" },
  half: { flex: 1 },
});
