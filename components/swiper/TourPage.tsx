import { StyleSheet, View } from "react-native";

import { getImageUrl } from "../../data/utilities/images";
import { useSpacing } from "../../theme/useSpacing";
import { useTheme } from "../../theme/useTheme";
import { useWindowSizes } from "../../theme/useWindowSizes";
import { AppImage } from "../AppImage";
import { Text } from "../text/Text";

export interface TourPageProps {
  /** Its key in the picture store. */
  image: string;
  title: string;
  description: string;
  /** Shows all of the picture, where it would else fill its place. */
  isUncropped?: boolean;
}

export function TourPage({ image, title, description, isUncropped }: TourPageProps) {
  const { colors } = useTheme();
  const { width, isLandscape } = useWindowSizes();
  const { space, corner } = useSpacing();
  const level = isLandscape ? "h5" : "h1";

  return (
    <View style={[styles.page, { width, padding: space.lg, gap: space.xl }, isLandscape && styles.wide]}>
      <AppImage
        source={getImageUrl({ story: { image }, s3Key: "image" })}
        contentFit={isUncropped ? "contain" : "cover"}
        style={[
          styles.picture,
          { borderRadius: corner.card, backgroundColor: isUncropped ? undefined : colors.secondaryBg },
        ]}
      />
      <View style={[isLandscape && styles.half, { gap: space.sm }]}>
        <Text variant={`bold.${level}`}>{title}</Text>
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
  wide: { flexDirection: "row", alignItems: "center" },
  picture: { flex: 1, alignSelf: "stretch" },
  half: { flex: 1 },
});
