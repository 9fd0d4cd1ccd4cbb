import { useSpacing } from "../../theme/useSpacing";
import { useTheme } from "../../theme/useTheme";
import { AppImage } from "../AppImage";

const defaultCover = require("../../src/assets/images/podcast-cover.webp");

interface PodcastCoverProps {
  url?: string;
  /** Width and height in points. */
  size: number;
  /** Index in a list. The first covers load with high priority. */
  index?: number;
}

/** Cover of a show or an episode. Falls back to a default cover. */
export function PodcastCover({ url, size, index = 0 }: PodcastCoverProps) {
  const { colors } = useTheme();
  const { corner } = useSpacing();
  return (
    <AppImage
      source={url || defaultCover}
      priority={index <= 10 ? "high" : "normal"}
      style={{ width: size, height: size, borderRadius: corner.small, backgroundColor: colors.border }}
    />
  );
}
