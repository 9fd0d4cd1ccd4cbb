import { StyleSheet, View } from "react-native";

import { getImageUrl } from "../../data/utilities/images";
import { useSpacing } from "../../theme/useSpacing";
import { useTheme } from "../../theme/useTheme";
import { useWindowSizes } from "../../theme/useWindowSizes";
import { AppImage } from "../AppImage";
import { Text } from "../text/Text";

export interface TourPageProps {
  /** S3 key of the image. */
  image: string;
  title: string;
  description: string;
  /** Shows the whole image instead of filling the frame. */
  isUncropped?: boolean;
}

export function TourPage({ image, title, description, isUncropped }: TourPageProps) {
  const { colors } = useTheme();
  const { isLandscape } = useWindowSizes();
  const { space, corner } = useSpacing();
  const titleFontSizeName = isLandscape ? "h5" : "h1";

  return (
    <View style={[styles.page, { padding: space.lg, gap: space.xl }, isLandscape && styles.row]}>
      <AppImage
        source={getImageUrl({ story: { image }, s3Key: "image" })}
        contentFit={isUncropped ? "contain" : "cover"}
        style={[
          styles.image,
          { borderRadius: corner.card, backgroundColor: isUncropped ? undefined : colors.secondaryBg },
        ]}
      />
      <View style={[isLandscape && styles.half, { gap: space.sm }]}>
        <Text variant={`bold.${titleFontSizeName}`}>{title}</Text>
        {description ? (
          <Text variant={`regular.${isLandscape ? "note" : "subtitle"}`} tone="quiet">
            {description}
          </Text>
        ) : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  row: { flexDirection: "row", alignItems: "center" },
  image: { flex: 1, alignSelf: "stretch" },
  half: { flex: 1 },
});
