import { lookUp } from "../../data/utilities/lookUp";
import { GetIcon } from "../icons/GetIcon";

const icons = { podcast: "podcast|FontAwesome", video: "youtube|Feather" };

interface RenderStoryIconProps {
  /** The story's template. */
  type?: string;
  color: string;
  size: number;
}

/** Stands before the headline of what is heard or watched rather than read. */
export function RenderStoryIcon({ type, color, size }: RenderStoryIconProps) {
  const icon = lookUp(icons, type);
  return icon ? (
    <>
      {GetIcon(icon, color, size)}
      {"\u00a0\u00a0"}
    </>
  ) : null;
}
