import { TemplateFrame } from "./TemplateFrame";
import type { TemplateProps } from "./TemplateProps";

/** Article in the form of a list. `getListMarker` numbers its cards. */
export const ListicleStory = (props: TemplateProps) => <TemplateFrame {...props} />;
