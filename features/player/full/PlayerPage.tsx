import { LinearGradient } from "expo-linear-gradient";
import { StyleSheet } from "react-native";

import { ContainerView } from "../../../components/ContainerView";
import { HomeHeader } from "../../../components/header/HomeHeader";
import { getShowColours } from "../getShowColours";
import { EmptyPlayer } from "./EmptyPlayer";

/** Opened by links to the player without an episode. */
export const PlayerPage = () => (
  <ContainerView>
    <HomeHeader back />
    <LinearGradient colors={getShowColours(undefined)} style={styles.page}>
      <EmptyPlayer />
    </LinearGradient>
  </ContainerView>
);

const styles = StyleSheet.create({ page: { flex: 1 } });
