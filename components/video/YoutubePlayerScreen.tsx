import { useImperativeHandle, useState, type Ref } from "react";

import type { VideoPlayerHandle } from "../../data/contexts";
import { useTranslation } from "../../i18n/useTranslation";
import { Embed } from "../embed/Embed";
import { createRemote } from "./createRemote";
import { playerPage, type PlayerOptions } from "./playerPage";

interface YoutubePlayerProps extends PlayerOptions {
  ref?: Ref<VideoPlayerHandle>;
}

/** A video of the video platform, in its own player. Whatever else sounds falls silent for it. */
export function YoutubePlayerScreen({ ref, ...options }: YoutubePlayerProps) {
  const { t } = useTranslation();
  const [{ connect, hear, getCurrentTime }] = useState(createRemote);
  useImperativeHandle(ref, () => ({ getCurrentTime }));
  return (
    <Embed
      ref={connect}
      source={{ html: playerPage(options) }}
      title={t("embeds:video")}
      shape={16 / 9}
      ground="film"
      tellsItself
      onTold={hear}
    />
  );
}
