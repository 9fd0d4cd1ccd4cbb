import { View } from "react-native";

import type { CmsStory, CmsStoryElement } from "../../../data/records/story";
import { useWindowSizes } from "../../../theme/useWindowSizes";
import { StoryEmbed } from "../elements/StoryEmbed";
import { StoryVideo } from "../elements/StoryVideo";
import { Cover, isLocked, TemplateFrame } from "./TemplateFrame";
import type { TemplateProps } from "./TemplateProps";
import { isVideo, findTopMediaElement } from "./findTopMediaElement";

/** Shows a story's main video. Its width is limited, so that the whole video fits the screen in landscape. */
export function MainVideo({ element, story }: { element: CmsStoryElement; story: Partial<CmsStory> }) {
  const { height } = useWindowSizes();
  return (
    <View style={{ width: "100%", maxWidth: height * 1.4, alignSelf: "center" }}>
      {element.type === "jsembed" ? <StoryEmbed element={element} story={story} /> : <StoryVideo element={element} />}
    </View>
  );
}

/** Shows the video above the headline, or the cover if the story is locked. */
export function VideoStory(props: TemplateProps) {
  const element = findTopMediaElement(props.story, isVideo);
  const view =
    element && !isLocked(props) ? <MainVideo element={element} story={props.story} /> : <Cover story={props.story} />;
  return <TemplateFrame {...props} topMedia={{ element, view }} />;
}
