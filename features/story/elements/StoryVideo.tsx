import { useEffect, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";

import { Embed } from "../../../components/embed/Embed";
import { Text } from "../../../components/text/Text";
import { isHindi } from "../../../components/text/lineHeight";
import { VideoModal } from "../../../components/video/VideoModal";
import { VideoPreview } from "../../../components/video/VideoPreview";
import { YoutubePlayerScreen } from "../../../components/video/YoutubePlayerScreen";
import type { VideoMiniPlayerRequest, VideoPlayerHandle } from "../../../data/contexts";
import { floatingVideo } from "../../../data/state/globalState";
import { useFocused } from "../../../data/store/useFocused";
import { getVideoId } from "../../../data/utilities/videos";
import { useTranslation } from "../../../i18n/useTranslation";
import { screenReader } from "../../../platform/accessibility/screenReader";
import { platformName } from "../../../platform/device/platformName";
import { getItalicFont } from "../../../theme/typography";
import { useStoryFont } from "../../../theme/useStoryFont";
import type { ElementProps } from "./ElementProps";

/** Height of an embedded audio page in points. Tall, because the page also lists further tracks. */
const AUDIO_PAGE_HEIGHT = 1200;

/**
 * Plays the video in a modal. When the user closes the modal, the video continues in the floating player, from which
 * they can reopen the modal. The floating player closes when the user leaves the screen.
 */
function VideoPreviewWithModal({ videoId }: { videoId: string }) {
  const isFocused = useFocused();
  const playerRef = useRef<VideoPlayerHandle>(null);
  /** The video that this component has moved to the floating player. */
  const ownFloatingVideoRef = useRef<VideoMiniPlayerRequest>(null);
  /** Start position of the modal's video in seconds; null while the modal is closed. */
  const [modalStart, setModalStart] = useState<number | null>(null);

  useEffect(() => {
    if (!isFocused) return;
    return () => {
      setModalStart(null);
      floatingVideo.set((currentVideo) =>
        currentVideo && currentVideo === ownFloatingVideoRef.current ? false : currentVideo,
      );
    };
  }, [isFocused]);

  const openModal = () => {
    floatingVideo.set("");
    setModalStart(0);
  };
  const onPressBackOrClose = async () => {
    const playbackPosition = await playerRef.current?.getCurrentTime();
    // Don't open the floating player if the video has never loaded, or if the user has left the screen.
    if (typeof playbackPosition === "number" && playerRef.current) {
      ownFloatingVideoRef.current = {
        url: videoId,
        start: playbackPosition,
        async callback(floatingPlayer, closeFloatingPlayer) {
          const playbackPositionInFloatingPlayer = (await floatingPlayer?.getCurrentTime()) ?? 0;
          closeFloatingPlayer();
          setModalStart(playbackPositionInFloatingPlayer);
        },
      };
      floatingVideo.set(ownFloatingVideoRef.current);
    }
    setModalStart(null);
  };
  return (
    <>
      <VideoPreview videoId={videoId} onPress={openModal} />
      <VideoModal
        visible={modalStart !== null}
        videoId={videoId}
        start={modalStart ?? 0}
        player={playerRef}
        onClose={() => void onPressBackOrClose()}
      />
    </>
  );
}

/**
 * Tells screen reader users to open the video full screen, because the inline player's controls are too small to find.
 */
function FullScreenNote() {
  const { t } = useTranslation();
  const storyFont = useStoryFont();
  const isScreenReaderOn = screenReader.useIsOn();
  const noteText = t("embeds:fullScreenNote");
  if (!isScreenReaderOn) return null;
  return (
    <Text
      accessibilityRole="alert"
      accessibilityLabel={noteText}
      variant="regular.h8"
      style={[styles.centred, { fontFamily: isHindi(noteText) ? storyFont : getItalicFont(storyFont) }]}
    >
      {`*${noteText}*`}
    </Text>
  );
}

/** Renders a YouTube video or an embedded audio page. */
export function StoryVideo({ element }: Pick<ElementProps, "element">) {
  const { t } = useTranslation();
  if ((element.subtype || element.type) !== "youtube-video") {
    const uri = element["embed-url"];
    return uri ? <Embed source={{ uri }} title={t("embeds:sound")} height={AUDIO_PAGE_HEIGHT} /> : null;
  }
  const videoId = getVideoId(element.url);
  if (!videoId) return null;
  return (
    <View>
      <FullScreenNote />
      {platformName === "android" ? (
        <VideoPreviewWithModal videoId={videoId} />
      ) : (
        <YoutubePlayerScreen videoId={videoId} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ centred: { textAlign: "center" } });
