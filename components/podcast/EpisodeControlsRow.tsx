import type { PropsWithChildren, ReactNode } from "react";
import { StyleSheet, View } from "react-native";

interface EpisodeControlsRowProps extends PropsWithChildren {
  /** Moves to a line of its own if its text is long. */
  playButton: ReactNode;
}

/** Row with an episode's play button on the left and smaller buttons on the right. */
export const EpisodeControlsRow = ({ playButton, children }: EpisodeControlsRowProps) => (
  <View style={styles.row}>
    {playButton}
    <View style={styles.smallButtons}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  row: { width: "100%", flexDirection: "row", flexWrap: "wrap", alignItems: "center" },
  smallButtons: { flexDirection: "row", marginLeft: "auto" },
});
