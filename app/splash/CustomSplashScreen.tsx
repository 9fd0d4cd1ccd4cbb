import { hideAsync } from "expo-splash-screen";
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";

import { ContainerView } from "../../components/ContainerView";
import { loadIcons } from "../../components/icons/useIconSet";
import { preloadHome } from "../../features/home/preloadHome";
import { tabIcons } from "../tabs/tabIcons";
import { SplashLogo } from "./SplashLogo";
import { useInitialNavigation } from "./useInitialNavigation";

export function CustomSplashScreen() {
  useInitialNavigation();
  useEffect(() => {
    void hideAsync(); // the native splash screen, which covers this one
    void preloadHome();
    loadIcons(Object.values(tabIcons).map(({ icon }) => icon));
  }, []);

  return (
    <ContainerView barColor="#000">
      <View style={styles.container}>
        <SplashLogo />
      </View>
    </ContainerView>
  );
}

const styles = StyleSheet.create({
  container: { flex: 1, alignItems: "center", justifyContent: "center", backgroundColor: "#000" },
});
