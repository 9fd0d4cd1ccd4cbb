import { Image, type ImageStyle } from "expo-image";
import { StyleSheet, type StyleProp } from "react-native";

import type { CmsStory } from "../../data/records/story";
import { getHeroImageUrl } from "../../data/utilities/images";
import { useTheme } from "../../theme/useTheme";
import { useMotionOff } from "../useMotionOff";
import { focusPosition } from "./focusPosition";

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
export function StoryHeroImageCard({ story = {}, style, isStoryPage = false, customUrl, isFirst }: StoryHeroImageCardProps) {
  const { colors } = useTheme();
  const isMotionOff = useMotionOff();
  const uri = customUrl || getHeroImageUrl({ story, isStoryPage });
  const isOwn = uri === getHeroImageUrl({ story, isStoryPage: true });
  const { aspectRatio } = StyleSheet.flatten(style) ?? {};
  const caption = [story["hero-image-caption"], story["hero-image-attribution"]].filter(Boolean).join(" by ");

  return (
    <Image
      source={uri}
      recyclingKey={uri}
      contentFit="cover"
      contentPosition={focusPosition(isOwn ? story["hero-image-metadata"] : undefined, Number(aspectRatio) || undefined)}
      transition={isMotionOff ? 0 : 160}
      priority={isFirst ? "high" : "normal"}
      accessibilityRole={caption ? "image" : undefined}
      accessibilityLabel={caption}
      aria-label={caption} // the browser puts the role on a frame of its own
      style={[{ backgroundColor: colors.secondaryBg }, style]}
    />
  );
}
