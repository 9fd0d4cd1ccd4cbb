import { Image, type ImageProps } from "expo-image";

import { useMotionOff } from "../theme/useMotionOff";
import { getTextLanguageProps } from "./text/getTextLanguageProps";

interface AppImageProps extends Omit<ImageProps, "alt" | "accessibilityLabel"> {
  /** What it shows. Without it the picture is decoration, which screen readers pass over. */
  label?: string;
}

/** A picture that fills its place. */
export function AppImage({ label = "", ...image }: AppImageProps) {
  const isMotionOff = useMotionOff();
  return (
    <Image
      contentFit="cover"
      loading="lazy" // in a browser; on phones lists draw only what is near
      transition={isMotionOff ? 0 : 160}
      accessible={Boolean(label)}
      {...getTextLanguageProps(label)}
      {...image}
      accessibilityLabel={label}
    />
  );
}
