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

/** Of a page with sounds, which lists what else there is to hear. */
const AUDIO_PAGE_HEIGHT = 1200;

/**
 * The video plays large; when its reader goes back to the text, it plays on in a corner, and from there large again.
 * What floats leaves with the screen.
 */
function FloatingVideo({ videoId }: { videoId: string }) {
  const isFocused = useFocused();
  const player = useRef<VideoPlayerHandle>(null);
  const floats = useRef<VideoMiniPlayerRequest>(null);
  /** The second at which it begins to play large; null while it doesn't. */
  const [start, setStart] = useState<number | null>(null);

  useEffect(() => {
    if (!isFocused) return;
    return () => {
      setStart(null);
      floatingVideo.set((current) => (current && current === floats.current ? false : current));
    };
  }, [isFocused]);

  const onPress = () => {
    floatingVideo.set("");
    setStart(0);
  };
  const onPressBackOrClose = async () => {
    const second = await player.current?.getCurrentTime();
    // A player that never loaded has nothing to go on with, and one whose screen was left has nowhere.
    if (typeof second === "number" && player.current) {
      floats.current = {
        url: videoId,
        start: second,
        async callback(floating, clear) {
          const reached = (await floating?.getCurrentTime()) ?? 0;
          clear();
          setStart(reached);
        },
      };
      floatingVideo.set(floats.current);
    }
    setStart(null);
  };
  return (
    <>
      <VideoPreview videoId={videoId} onPress={onPress} />
      <VideoModal
        visible={start !== null}
        videoId={videoId}
        start={start ?? 0}
        player={player}
        onClose={() => void onPressBackOrClose()}
      />
    </>
  );
}

/** The player's own controls are too small to be found one by one. */
function FullScreenNote() {
  const { t } = useTranslation();
  const storyFont = useStoryFont();
  const isOn = screenReader.useIsOn();
  const note = t("embeds:fullScreenNote");
  if (!isOn) return null;
  return (
    <Text
      accessibilityRole="alert"
      accessibilityLabel={note}
      variant="regular.h8"
      style={[styles.centred, { fontFamily: isHindi(note) ? storyFont : getItalicFont(storyFont) }]}
    >
      {`*${note}*`}
    </Text>
  );
}

/** A video of the video platform; any other element of the kind is a page with sounds. */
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
      {platformName === "android" ? <FloatingVideo videoId={videoId} /> : <YoutubePlayerScreen videoId={videoId} />}
    </View>
  );
}

const styles = StyleSheet.create({ centred: { textAlign: "center" } });
