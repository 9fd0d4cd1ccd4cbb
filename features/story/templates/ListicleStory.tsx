import { TemplateFrame } from "./TemplateFrame";
import type { TemplateProps } from "./TemplateProps";

/** Template for listicles, which are articles in the form of a list. `getListMarker` numbers the items. */
export const ListicleStory = (props: TemplateProps) => <TemplateFrame {...props} />;
