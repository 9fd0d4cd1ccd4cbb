import { ScrollView } from "react-native";

import { ContainerView } from "../../components/ContainerView";
import { HomeHeader } from "../../components/header/HomeHeader";
import { useSpacing } from "../../theme/useSpacing";
import { useTheme } from "../../theme/useTheme";
import { ControlExamples } from "./sections/ControlExamples";
import { DesignTokens } from "./sections/DesignTokens";
import { ExternalContentExamples } from "./sections/ExternalContentExamples";
import { FaqCardExamples } from "./sections/FaqCardExamples";
import { FormExamples } from "./sections/FormExamples";
import { HeaderExamples } from "./sections/HeaderExamples";
import { OverlayExamples } from "./sections/OverlayExamples";
import { PreviewSettings } from "./sections/PreviewSettings";
import { ScreenStateExamples } from "./sections/ScreenStateExamples";
import { SliderAndMenuExamples } from "./sections/SliderAndMenuExamples";
import { SwiperExamples } from "./sections/SwiperExamples";
import { TextFieldExamples } from "./sections/TextFieldExamples";

/** The UI kit: a gallery of basic shared components, for developers. Release builds don't contain it. */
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
        <ControlExamples />
        <HeaderExamples />
        <SliderAndMenuExamples />
        <SwiperExamples />
        <TextFieldExamples />
        <FormExamples />
        <OverlayExamples />
        <ExternalContentExamples />
        <FaqCardExamples />
        <ScreenStateExamples />
      </ScrollView>
    </ContainerView>
  );
}
