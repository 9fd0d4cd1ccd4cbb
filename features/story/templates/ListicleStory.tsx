import { TemplateFrame } from "./TemplateFrame";
import type { TemplateProps } from "./TemplateProps";

/** A list, whose entries have their numbers beside them. */
export const ListicleStory = (props: TemplateProps) => <TemplateFrame {...props} />;
