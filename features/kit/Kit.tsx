import { ScrollView } from "react-native";

import { ContainerView } from "../../components/ContainerView";
import { HomeHeader } from "../../components/header/HomeHeader";
import { useSpacing } from "../../theme/useSpacing";
import { useTheme } from "../../theme/useTheme";
import { SelectionControls } from "./sections/SelectionControls";
import { Controls } from "./sections/Controls";
import { ExternalContent } from "./sections/ExternalContent";
import { TextFields } from "./sections/TextFields";
import { Forms } from "./sections/Forms";
import { Headers } from "./sections/Headers";
import { PreviewSettings } from "./sections/PreviewSettings";
import { OverlayExamples } from "./sections/OverlayExamples";
import { DesignTokens } from "./sections/DesignTokens";
import { Swipers } from "./sections/Swipers";
import { FaqCards } from "./sections/FaqCards";
import { ScreenStates } from "./sections/ScreenStates";

/** Every shared component in every state: where to look first when a screen is drawn. Releases leave it out. */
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
