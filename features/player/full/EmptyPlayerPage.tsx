import { LinearGradient } from "expo-linear-gradient";
import { StyleSheet } from "react-native";

import { ContainerView } from "../../../components/ContainerView";
import { HomeHeader } from "../../../components/header/HomeHeader";
import { getShowColours } from "../getShowColours";
import { EmptyPlayer } from "./EmptyPlayer";

const colours = getShowColours(undefined);

/** Shows the player without an episode. Opened by links that contain no episode ID. */
export const EmptyPlayerPage = () => (
  <ContainerView bottomColor={colours[1]}>
    <HomeHeader back />
    <LinearGradient colors={colours} style={styles.page}>
      <EmptyPlayer />
    </LinearGradient>
  </ContainerView>
);

const styles = StyleSheet.create({ page: { flex: 1 } });
