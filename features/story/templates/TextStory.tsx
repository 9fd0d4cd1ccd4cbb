import { TemplateFrame } from "./TemplateFrame";
import type { TemplateProps } from "./TemplateProps";

/** A story to read, and the form of every story that has no template of its own. */
export const TextStory = (props: TemplateProps) => <TemplateFrame {...props} isAudioFree />;
