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
  /** Must include a size or an aspect ratio, so that the layout doesn't shift when the image loads. */
  style?: StyleProp<ImageStyle>;
  /** Selects the image for the story page, which can differ from the image for cards. */
  isStoryPage?: boolean;
  /** URL of an image that replaces the story's own image. */
  customUrl?: string;
  /** Loads the image with high priority. */
  isFirst?: boolean;
}

/** Lead image of a story. */
export function StoryHeroImageCard({
  story = {},
  style,
  isStoryPage = false,
  customUrl,
  isFirst,
}: StoryHeroImageCardProps) {
  const { colors } = useTheme();
  const uri = customUrl || getHeroImageUrl({ story, isStoryPage });
  const isSameImageAsOnStoryPage = uri === getHeroImageUrl({ story, isStoryPage: true });
  const { aspectRatio } = StyleSheet.flatten(style) ?? {};
  const caption = [story["hero-image-caption"], story["hero-image-attribution"]].filter(Boolean).join(" by ");

  return (
    <AppImage
      source={uri}
      recyclingKey={uri}
      contentPosition={getFocusPosition(
        isSameImageAsOnStoryPage ? story["hero-image-metadata"] : undefined,
        Number(aspectRatio) || undefined,
      )}
      priority={isFirst ? "high" : "normal"}
      label={caption}
      // On Android, TalkBack focuses a story card as a whole, so the image in the card isn't accessible by itself.
      accessible={Boolean(caption) && (isStoryPage || platformName === "ios")}
      style={[{ backgroundColor: colors.secondaryBg }, style]}
    />
  );
}
