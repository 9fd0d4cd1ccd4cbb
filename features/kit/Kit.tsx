import { ScrollView } from "react-native";

import { ContainerView } from "../../components/ContainerView";
import { HomeHeader } from "../../components/header/HomeHeader";
import { useSpacing } from "../../theme/useSpacing";
import { useTheme } from "../../theme/useTheme";
import { Controls } from "./sections/Controls";
import { DesignTokens } from "./sections/DesignTokens";
import { ExternalContent } from "./sections/ExternalContent";
import { FaqCards } from "./sections/FaqCards";
import { Forms } from "./sections/Forms";
import { Headers } from "./sections/Headers";
import { OverlayExamples } from "./sections/OverlayExamples";
import { PreviewSettings } from "./sections/PreviewSettings";
import { ScreenStates } from "./sections/ScreenStates";
import { SelectionControls } from "./sections/SelectionControls";
import { Swipers } from "./sections/Swipers";
import { TextFields } from "./sections/TextFields";

/** A gallery of the shared components in all their states, for developers. Release builds don't contain it. */
export function Kit() {
  const { colors } = useTheme();
  const { space } = useSpacing();
  return (
    <ContainerView>
      <HomeHeader back pageName="Kit" showCTA={false} />
      <ScrollView
        keyboardShouldPersistTaps="handled"
        style={{ backgroundColor: colors.white }}
        contentContainerStyle={{ paddingBottom: space.xl * 2 }}
      >
        <PreviewSettings />
        <DesignTokens />
        <Controls />
        <Headers />
        <SelectionControls />
        <Swipers />
        <TextFields />
        <Forms />
        <OverlayExamples />
        <ExternalContent />
        <FaqCards />
        <ScreenStates />
      </ScrollView>
    </ContainerView>
  );
}
