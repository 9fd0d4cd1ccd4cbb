import { useNavigation } from "@react-navigation/native";
import { useRef, useState } from "react";
import { StyleSheet, View, type FlatList } from "react-native";

import { PressableOpacity } from "../../../components/PressableOpacity";
import { GetIcon } from "../../../components/icons/GetIcon";
import { DraggableQueue } from "../../../components/podcast/DraggableQueue";
import { Text } from "../../../components/text/Text";
import { ControllerColor } from "../../../data/config/showColours";
import type { PlayerTrack } from "../../../data/records/podcast";
import { lookUp } from "../../../data/utilities/lookUp";
import { useTranslation } from "../../../i18n/useTranslation";
import { useSpacing } from "../../../theme/useSpacing";
import { useCommonPlayerControlHook } from "../useCommonPlayerControlHook";
import { usePlayerHook } from "../usePlayerHook";
import { PodcastPlayer, type PodcastPlayerProps } from "./PodcastPlayer";

interface PlayerWithQueueProps extends Omit<PodcastPlayerProps, "onShowQueue"> {
  onRemoveEpisode: (episodeId: string) => void;
}

/** Shows the player at full height, and the queue below. The user scrolls down to see the queue. */
export function PlayerWithQueue({ onRemoveEpisode, ...playerProps }: PlayerWithQueueProps) {
  const navigation = useNavigation();
  const { t } = useTranslation();
  const { space, minTouchSize } = useSpacing();
  const { currentTrack, formattedPlaylist } = usePlayerHook();
  const { onPlayIconClick } = useCommonPlayerControlHook({ navigateTo: "Home" });
  const listRef = useRef<FlatList<PlayerTrack>>(null);
  const [sheetHeight, setSheetHeight] = useState(0);
  /** Height of the player above the queue. With large text or in landscape, the player can be taller than the sheet. */
  const playerHeight = useRef(0);
  const scrollTo = (offset: number) => listRef.current?.scrollToOffset({ offset, animated: true });

  return (
    <View onLayout={({ nativeEvent }) => setSheetHeight(nativeEvent.layout.height)} style={styles.page}>
      <DraggableQueue
        ref={listRef}
        dark
        clearQueueDialogTexts={{ subTitle: t("player:clearQueueText"), confirmText: t("player:clearQueueYes") }}
        onPlayIconClick={onPlayIconClick}
        onRemoveEpisode={onRemoveEpisode}
        onCardPress={(episode) => {
          playerProps.onClose();
          navigation.navigate("PodcastEpisodeDetail", episode);
        }}
        header={
          <>
            <View
              onLayout={({ nativeEvent }) => {
                playerHeight.current = nativeEvent.layout.height;
              }}
              style={currentTrack.id ? { minHeight: sheetHeight } : { height: sheetHeight }}
            >
              <PodcastPlayer {...playerProps} onShowQueue={() => scrollTo(playerHeight.current)} />
            </View>
            {formattedPlaylist.length ? (
              <PressableOpacity
                accessibilityLabel={t("player:toTop")}
                accessibilityHint={t("player:toTopHint")}
                onPress={() => scrollTo(0)}
                style={[
                  styles.pill,
                  {
                    minHeight: minTouchSize,
                    paddingHorizontal: space.lg,
                    gap: space.sm,
                  },
                  { backgroundColor: lookUp(ControllerColor, currentTrack.showId) || ControllerColor.default },
                ]}
              >
                {GetIcon("arrow-up|Feather", "#fff", 18)}
                <Text variant="medium.h8" style={styles.white}>
                  {t("podcast:GoToPlayer")}
                </Text>
              </PressableOpacity>
            ) : null}
          </>
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  pill: {
    flexDirection: "row",
    alignItems: "center",
    alignSelf: "center",
    borderRadius: 99,
    borderWidth: 1,
    borderColor: "#ffffff40",
  },
  white: { color: "#fff" },
});
