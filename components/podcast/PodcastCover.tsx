import { useSpacing } from "../../theme/useSpacing";
import { useTheme } from "../../theme/useTheme";
import { AppImage } from "../AppImage";

const defaultCover = require("../../src/assets/images/podcast-cover.webp");

interface PodcastCoverProps {
  url?: string;
  /** In points. */
  size: number;
  /** Its place in a list: the first ones load before the others. */
  index?: number;
}

/** The artwork of a show or an episode, or the app's own while there is none. */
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
