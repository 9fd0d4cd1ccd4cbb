import { useState } from "react";

import { Embed } from "../../../components/embed/Embed";
import { EmbedError } from "../../../components/embed/EmbedError";
import { VideoModal } from "../../../components/video/VideoModal";
import { VideoPreview } from "../../../components/video/VideoPreview";
import { useTheme } from "../../../theme/useTheme";
import { KitSection } from "../KitSection";

const externalHtml =
  "<p style='margin:0;padding:16px;font:17px/1.5 sans-serif'>Content from another site, with its own styles.</p>";
const videoId = "community-help";

export function ExternalContentExamples() {
  const { colors } = useTheme();
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <KitSection
        name="Embed"
        note="Third-party content. Adjusts to its height and shows an error if it can’t load. For HTML that contains iframes, use HtmlWithFrames."
      >
        <Embed source={{ html: externalHtml }} title="A post" />
        <EmbedError color={colors.NEUTRAL.neutral12} onRefresh={() => undefined} />
      </KitSection>
      <KitSection
        name="YoutubePlayerScreen"
        note="The player loads slowly, so screens show a VideoPreview instead. Pressing it opens the player in a VideoModal."
      >
        <VideoPreview videoId={videoId} onPress={() => setIsOpen(true)} />
        <VideoModal visible={isOpen} videoId={videoId} onClose={() => setIsOpen(false)} />
      </KitSection>
    </>
  );
}
