import { useRhythm } from "../../theme/useRhythm";
import { useTheme } from "../../theme/useTheme";
import { Picture } from "../Picture";

const noCover = require("../../src/assets/images/podcast-cover.webp");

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
  const { corner } = useRhythm();
  return (
    <Picture
      source={url || noCover}
      priority={index <= 10 ? "high" : "normal"}
      style={{ width: size, height: size, borderRadius: corner.small, backgroundColor: colors.border }}
    />
  );
}
