import { Image, type ImageProps } from "expo-image";

import { useMotionOff } from "../theme/useMotionOff";
import { getTextLanguageProps } from "./text/getTextLanguageProps";

interface AppImageProps extends Omit<ImageProps, "alt" | "accessibilityLabel"> {
  /** Accessibility label. Without one, screen readers skip the image as decoration. */
  label?: string;
}

/** Image that covers its frame, and fades in if the user hasn't turned off motion. */
export function AppImage({ label = "", ...imageProps }: AppImageProps) {
  const isMotionOff = useMotionOff();
  return (
    <Image
      contentFit="cover"
      loading="lazy" // only affects browsers; on phones, lists don't render images that are far from the screen
      transition={isMotionOff ? 0 : 160}
      accessible={Boolean(label)}
      {...getTextLanguageProps(label)}
      {...imageProps}
      accessibilityLabel={label}
    />
  );
}
