import { TemplateFrame } from "./TemplateFrame";
import type { TemplateProps } from "./TemplateProps";

/** Template for text stories, and for stories with an unknown template. */
export const TextStory = (props: TemplateProps) => <TemplateFrame {...props} isAudioUnlocked />;
