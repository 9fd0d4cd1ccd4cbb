import type { PropsWithChildren, ReactNode } from "react";
import { StyleSheet, View } from "react-native";

interface EpisodeControlsRowProps extends PropsWithChildren {
  /** The play button, whose text needs a place of its own when it is large. */
  playButton: ReactNode;
}

/** What can be done with an episode: its play button, and at the other end the smaller controls. */
export const EpisodeControlsRow = ({ playButton, children }: EpisodeControlsRowProps) => (
  <View style={styles.row}>
    {playButton}
    <View style={styles.end}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  row: { width: "100%", flexDirection: "row", flexWrap: "wrap", alignItems: "center" },
  end: { flexDirection: "row", marginLeft: "auto" },
});
