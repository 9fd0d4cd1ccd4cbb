import { LinearGradient } from "expo-linear-gradient";
import { StyleSheet } from "react-native";

import { ContainerView } from "../../../components/ContainerView";
import { HomeHeader } from "../../../components/header/HomeHeader";
import { getShowColours } from "../getShowColours";
import { EmptyPlayer } from "./EmptyPlayer";

/** Where a link leads that names the player alone. What plays has its bar on this page too. */
export const PlayerPage = () => (
  <ContainerView>
    <HomeHeader back />
    <LinearGradient colors={getShowColours(undefined)} style={styles.page}>
      <EmptyPlayer />
    </LinearGradient>
  </ContainerView>
);

const styles = StyleSheet.create({ page: { flex: 1 } });
