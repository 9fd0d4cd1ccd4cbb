import type { ImageStyle } from "expo-image";
import type { StyleProp } from "react-native";

import type { CmsCollection } from "../../data/records/collection";
import { getCoverImageUrl } from "../../data/utilities/images";
import { useTheme } from "../../theme/useTheme";
import { AppImage } from "../AppImage";

interface CoverImageCardProps {
  collection?: Pick<CmsCollection, "metadata">;
  style?: StyleProp<ImageStyle>;
}

/** Cover image of a collection. Hidden from screen readers, because the name is next to it. */
export function CoverImageCard({ collection, style }: CoverImageCardProps) {
  const { colors } = useTheme();
  const uri = getCoverImageUrl(collection);
  return <AppImage source={uri} recyclingKey={uri} style={[{ backgroundColor: colors.NEUTRAL.neutral3 }, style]} />;
}
