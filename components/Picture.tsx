import { Image, type ImageProps } from "expo-image";

import { useMotionOff } from "../theme/useMotionOff";
import { voiceFor } from "./text/voiceFor";

interface PictureProps extends Omit<ImageProps, "alt" | "accessibilityLabel"> {
  /** What it shows. Without it the picture is decoration, which screen readers pass over. */
  label?: string;
}

/** A picture that fills its place. */
export function Picture({ label = "", ...image }: PictureProps) {
  const isMotionOff = useMotionOff();
  return (
    <Image
      contentFit="cover"
      loading="lazy" // in a browser; on phones lists draw only what is near
      transition={isMotionOff ? 0 : 160}
      accessible={Boolean(label)}
      {...voiceFor(label)}
      {...image}
      accessibilityLabel={label}
    />
  );
}
