import { useNavigation } from "@react-navigation/native";
import { ScrollView } from "react-native";

import { EpisodeNotes } from "../../../components/podcast/EpisodeNotes";
import { currentTrack } from "../../../data/state/shared";
import { useProgress } from "../useProgress";

/** What the episode is about, in place of its player. */
export function Notes({ onClose, onClosePlayer }: { onClose: () => void; onClosePlayer: () => void }) {
  const navigation = useNavigation();
  const { position } = useProgress();
  return (
    <ScrollView>
      <EpisodeNotes
        episodeDetail={currentTrack.useValue()}
        durationPlayed={position}
        navigation={navigation}
        onCloseNote={onClose}
        onCloseMainPlayer={onClosePlayer}
      />
    </ScrollView>
  );
}
