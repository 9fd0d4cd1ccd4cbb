import { useImperativeHandle, useState, type Ref } from "react";

import type { VideoPlayerHandle } from "../../data/contexts";
import { useTranslation } from "../../i18n/useTranslation";
import { Embed } from "../embed/Embed";
import { createPlayerBridge } from "./createPlayerBridge";
import { createPlayerHtml, type PlayerOptions } from "./createPlayerHtml";

interface YoutubePlayerProps extends PlayerOptions {
  ref?: Ref<VideoPlayerHandle>;
}

/** YouTube player that can be embedded in any screen. Pauses the app's other audio when a video starts. */
export function YoutubePlayerScreen({ ref, ...options }: YoutubePlayerProps) {
  const { t } = useTranslation();
  const [{ embeddedPageRef, handleMessage, getCurrentTime }] = useState(createPlayerBridge);
  useImperativeHandle(ref, () => ({ getCurrentTime }));
  return (
    <Embed
      ref={embeddedPageRef}
      source={{ html: createPlayerHtml(options) }}
      title={t("embeds:video")}
      aspectRatio={16 / 9}
      colorScheme="dark"
      omitsFrameScript
      onPageMessage={handleMessage}
    />
  );
}
