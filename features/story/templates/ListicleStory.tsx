import { TemplateFrame } from "./TemplateFrame";
import type { TemplateProps } from "./TemplateProps";

/** Template for articles in the form of a list. `getListMarker` returns the number or dot next to an item. */
export const ListicleStory = (props: TemplateProps) => <TemplateFrame {...props} />;
