import { StyleSheet, View } from "react-native";

import { getImageUrl } from "../../data/utilities/images";
import { useRhythm } from "../../theme/useRhythm";
import { useTheme } from "../../theme/useTheme";
import { useWindowSizes } from "../../theme/useWindowSizes";
import { Picture } from "../Picture";
import { Text } from "../text/Text";

export interface TourPageProps {
  /** Its key in the picture store. */
  picture: string;
  title: string;
  description: string;
  /** Shows all of the picture, where it would else fill its place. */
  isWhole?: boolean;
}

export function TourPage({ picture, title, description, isWhole }: TourPageProps) {
  const { colors } = useTheme();
  const { width, isLandscape } = useWindowSizes();
  const { space, corner } = useRhythm();
  const level = isLandscape ? "h5" : "h1";

  return (
    <View style={[styles.page, { width, padding: space.edge, gap: space.part }, isLandscape && styles.wide]}>
      <Picture
        source={getImageUrl({ story: { picture }, s3Key: "picture" })}
        contentFit={isWhole ? "contain" : "cover"}
        style={[
          styles.picture,
          { borderRadius: corner.card, backgroundColor: isWhole ? undefined : colors.secondaryBg },
        ]}
      />
      <View style={[isLandscape && styles.half, { gap: space.near }]}>
        <Text set={`bold.${level}`}>{title}</Text>
        {description ? (
          <Text set={`regular.${isLandscape ? "note" : "subtitle"}`} tone="quiet">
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
