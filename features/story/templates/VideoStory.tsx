import { View } from "react-native";

import type { CmsStory, CmsStoryElement } from "../../../data/records/story";
import { useWindowSizes } from "../../../theme/useWindowSizes";
import { StoryEmbed } from "../elements/StoryEmbed";
import { StoryVideo } from "../elements/StoryVideo";
import { Cover, isLocked, TemplateFrame } from "./TemplateFrame";
import type { TemplateProps } from "./TemplateProps";
import { isVideo, findLeadElement } from "./findLeadElement";

/** A video from wherever the newsroom has put it, small enough to be seen whole when the phone is turned. */
export function LeadVideo({ element, story }: { element: CmsStoryElement; story: Partial<CmsStory> }) {
  const { height } = useWindowSizes();
  return (
    <View style={{ width: "100%", maxWidth: height * 1.4, alignSelf: "center" }}>
      {element.type === "jsembed" ? <StoryEmbed element={element} story={story} /> : <StoryVideo element={element} />}
    </View>
  );
}

/** A story to watch. */
export function VideoStory(props: TemplateProps) {
  const element = findLeadElement(props.story, isVideo);
  const view =
    element && !isLocked(props) ? <LeadVideo element={element} story={props.story} /> : <Cover story={props.story} />;
  return <TemplateFrame {...props} lead={{ element, view }} />;
}
