import type { ImageStyle } from "expo-image";
import { StyleSheet, type StyleProp } from "react-native";

import type { CmsStory } from "../../data/records/story";
import { getHeroImageUrl } from "../../data/utilities/images";
import { platformName } from "../../platform/device/platformName";
import { useTheme } from "../../theme/useTheme";
import { AppImage } from "../AppImage";
import { getFocusPosition } from "./getFocusPosition";

interface StoryHeroImageCardProps {
  story?: Partial<CmsStory>;
  /** Its shape too, so that nothing moves when the picture arrives. */
  style?: StyleProp<ImageStyle>;
  /** Cards may show another picture than the story's own page. */
  isStoryPage?: boolean;
  customUrl?: string;
  /** The first thing that a reader looks at. */
  isFirst?: boolean;
}

/** A story's lead picture. */
export function StoryHeroImageCard({
  story = {},
  style,
  isStoryPage = false,
  customUrl,
  isFirst,
}: StoryHeroImageCardProps) {
  const { colors } = useTheme();
  const uri = customUrl || getHeroImageUrl({ story, isStoryPage });
  const isOwn = uri === getHeroImageUrl({ story, isStoryPage: true });
  const { aspectRatio } = StyleSheet.flatten(style) ?? {};
  const caption = [story["hero-image-caption"], story["hero-image-attribution"]].filter(Boolean).join(" by ");

  return (
    <AppImage
      source={uri}
      recyclingKey={uri}
      contentPosition={getFocusPosition(
        isOwn ? story["hero-image-metadata"] : undefined,
        Number(aspectRatio) || undefined,
      )}
      priority={isFirst ? "high" : "normal"}
      label={caption}
      // On Android a card is read as a whole.
      accessible={Boolean(caption) && (isStoryPage || platformName === "ios")}
      style={[{ backgroundColor: colors.secondaryBg }, style]}
    />
  );
}
