import { NavigationContainer } from "@react-navigation/native";
import { useState, type Dispatch, type PropsWithChildren } from "react";
import { Dimensions } from "react-native";

import { AppAccessContext } from "../../data/contexts";
import type { AppAccessSettings } from "../../data/records/appearance";
import { changeDashboard } from "../../data/store/tree";
import { changeLanguage } from "../../i18n/i18n";
import { followsChanges } from "../../platform/testing/followsChanges";
import { colors } from "../../theme/colors";
import { AppearanceSettings } from "./AppearanceSettings";

let settings: AppAccessSettings = {};
let setSettings: Dispatch<AppAccessSettings> | undefined;

function Root({ children }: PropsWithChildren) {
  const [appAccessSettings, setAppAccessSettings] = useState(settings);
  setSettings = setAppAccessSettings;
  return <AppAccessContext value={{ appAccessSettings, setAppAccessSettings }}>{children}</AppAccessContext>;
}

const chooseFont = async (fontStyle: "dyslexia" | "") => {
  settings = { appAppearance: { fontStyle } };
  setSettings?.(settings);
};
const turnTo = async (width: number, height: number) => Dimensions.set({ window: { width, height, scale: 2, fontScale: 1 } });
const pause = () => new Promise((done) => setTimeout(done, 250)); // the store tells its readers once for a burst
const chooseSize = async (selectedFont: string) => {
  changeDashboard((state) => ({ ...state, selectedFont }));
  await pause();
};

test.each([
  ["palette", async () => colors.setTheme("LIGHT"), async () => colors.setTheme("TRITANOPIADARK")],
  ["language", async () => changeLanguage("en"), async () => changeLanguage("hi")],
  ["text size", () => chooseSize("Small"), () => chooseSize("Large")],
  ["font family", () => chooseFont(""), () => chooseFont("dyslexia")],
  ["window", () => turnTo(390, 844), () => turnTo(700, 360)],
])("every text, colour and size follows a change of %s", async (_, before, change) => {
  await followsChanges(
    <Root>
      <NavigationContainer>
        <AppearanceSettings />
      </NavigationContainer>
    </Root>,
    before,
    change,
  );
});
